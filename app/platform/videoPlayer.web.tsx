import { useEffect, useEffectEvent, useRef } from 'react'
import { StyleSheet, View } from 'react-native'

import { VideoBackButton } from '@/platform/VideoBackButton'

import type { VideoPlayer as Native } from './videoPlayer'

export const VideoPlayer: typeof Native = ({
  uri,
  paused = false,
  controls = true,
  resizeMode = 'contain',
  onEnd,
  onPlay,
  onPause,
  onError,
  onEnterFullscreen,
  onExitFullscreen,
  onBack,
}) => {
  const video = useRef<HTMLVideoElement>(null)

  useEffect(() => {
    if (!hasPage) return
    if (paused) video.current?.pause()
    // Browsers refuse to start a sound before the first click. The controls still do.
    else video.current?.play().catch(() => undefined)
  }, [uri, paused])

  const handleFullscreen = useEffectEvent(() => {
    if (document.fullscreenElement) onEnterFullscreen?.()
    else onExitFullscreen?.()
  })
  useEffect(() => {
    if (!hasPage) return
    const listener = () => handleFullscreen()
    const player = video.current
    player?.addEventListener('fullscreenchange', listener)
    return () => player?.removeEventListener('fullscreenchange', listener)
  }, [])

  return (
    <View style={styles.whole}>
      <video
        ref={video}
        src={uri}
        controls={controls}
        playsInline
        aria-label="Video"
        onEnded={onEnd}
        onPlay={onPlay}
        // At its end a video is paused as well.
        onPause={() => !paused && !video.current?.ended && onPause?.()}
        onError={onError}
        style={{ ...videoStyle, objectFit: resizeMode === 'stretch' ? 'fill' : resizeMode }}
      />
      {onBack && <VideoBackButton onPress={onBack} />}
    </View>
  )
}

// Unit tests have none, and cannot play.
const hasPage = typeof document !== 'undefined'
const videoStyle = { flex: 1, minHeight: 0, width: '100%' }
const styles = StyleSheet.create({ whole: { flex: 1 } })
