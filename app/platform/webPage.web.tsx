import { useEffect, useEffectEvent, useRef } from 'react'

import { toWebAddress } from '@/platform/webAddress'

import type { WebPage as Native } from './webPage'

// A script cannot reach a page of another origin. Pages that know they are framed post by themselves.
export const WebPage: typeof Native = ({ uri, onMessage, onLoadEnd }) => {
  const frame = useRef<HTMLIFrameElement>(null)
  const loadedUri = useRef('')

  const handleMessage = useEffectEvent(({ source, origin, data }: MessageEvent) => {
    const isOwn =
      source === frame.current?.contentWindow && origin === new URL(uri, location.href).origin
    if (isOwn && typeof data === 'string') onMessage?.(data)
  })
  useEffect(() => {
    // Unit tests have no page that could post.
    if (typeof document === 'undefined') return
    const listener = (event: MessageEvent) => handleMessage(event)
    window.addEventListener('message', listener)
    return () => window.removeEventListener('message', listener)
  }, [])

  const handleLoad = () => {
    // Where the frame goes from here is not told.
    if (loadedUri.current !== uri) onLoadEnd?.({ url: uri, failed: false })
    loadedUri.current = uri
  }

  return (
    <iframe
      ref={frame}
      src={toWebAddress(uri)}
      title="Web page"
      onLoad={handleLoad}
      style={frameStyle}
    />
  )
}

const frameStyle = { flex: 1, minHeight: 0, width: '100%', border: 'none' }
