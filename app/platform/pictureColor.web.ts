import type { pictureColor as native } from './pictureColor'

export const pictureColor: typeof native = async (uri) => {
  const picture = new Image()
  picture.crossOrigin = 'anonymous'
  picture.src = uri
  await picture.decode()

  const canvas = document.createElement('canvas')
  canvas.width = canvas.height = 1
  const context = canvas.getContext('2d')
  context?.drawImage(picture, 0, 0, 1, 1)
  const [red = 0, green = 0, blue = 0] = context?.getImageData(0, 0, 1, 1).data ?? []
  return `#${((red << 16) | (green << 8) | blue).toString(16).padStart(6, '0')}`
}
