import { useEffect, useImperativeHandle, useRef } from 'react'

import { colors } from '@/components/theme/tokens'
import { logCalls } from '@/platform/deviceLog.web'
import { savePicture, shrinkPhoto } from '@/platform/shrinkPhoto.web'

import type { LiveCamera as Native, LiveCameraRef } from './liveCamera'

export const LiveCamera: typeof Native = ({ ref, side }) => {
  const video = useRef<HTMLVideoElement>(null)

  useImperativeHandle(ref, () => {
    const camera: LiveCameraRef = { take: (size) => takePhoto(video.current, size) }
    return logCalls('liveCamera', camera)
  }, [])

  useEffect(() => {
    if (!hasPage) return

    let isGone = false
    const stream = openCamera(side === 'front' ? 'user' : 'environment')
    void stream.then((opened) => {
      if (video.current && opened && !isGone) video.current.srcObject = opened
    })
    return () => {
      isGone = true
      void stream.then((opened) => opened?.getTracks().forEach((track) => track.stop()))
    }
  }, [side])

  return <video ref={video} autoPlay muted playsInline style={videoStyle} />
}

const hasPage = typeof document !== 'undefined'
const videoStyle = { flex: 1, minHeight: 0, width: '100%', objectFit: 'cover' } as const

/** One grey point, for unit tests. */
const SMALLEST_PICTURE =
  'data:image/png;base64,iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAAAAAA6fptVAAAACklEQVR4nGNoAAAAggCBd81ytgAAAABJRU5ErkJggg=='

/** Gives nothing when the user refuses: then no photo can be taken. */
async function openCamera(facingMode: string) {
  try {
    return await navigator.mediaDevices.getUserMedia({ video: { facingMode } })
  } catch (error) {
    const hasCamera = !(error instanceof DOMException && error.name === 'NotFoundError')
    return hasCamera ? undefined : drawTestPicture().captureStream()
  }
}

/** For computers without a camera. */
function drawTestPicture() {
  const canvas = Object.assign(document.createElement('canvas'), { width: 640, height: 480 })
  const pen = canvas.getContext('2d')
  if (pen) {
    pen.fillStyle = colors.teal003
    pen.fillRect(0, 0, 640, 480)
    pen.fillStyle = colors['text-dark']
    pen.font = '48px sans-serif'
    pen.textAlign = 'center'
    pen.fillText('Test picture', 320, 255)
  }
  return canvas
}

async function takePhoto(
  video: HTMLVideoElement | null,
  { quality, width, height }: Parameters<LiveCameraRef['take']>[0],
) {
  if (!hasPage) return { uri: SMALLEST_PICTURE }
  if (!video?.videoWidth) throw new Error('The camera is not ready')

  const canvas = document.createElement('canvas')
  canvas.width = video.videoWidth
  canvas.height = video.videoHeight
  canvas.getContext('2d')?.drawImage(video, 0, 0)
  const photo = URL.createObjectURL(await savePicture(canvas, 'image/jpeg', 1))
  return shrinkPhoto(photo, { maxWidth: width, maxHeight: height, quality })
}
