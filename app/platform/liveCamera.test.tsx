import { fireEvent, render, screen } from '@testing-library/react-native'
import { createRef, type Ref, useImperativeHandle } from 'react'
import { View } from 'react-native'

import { LiveCamera, type LiveCameraRef } from './liveCamera'

jest.mock('expo-camera', () => ({ CameraView: MockCamera }))
function MockCamera({ ref, ...props }: { ref: Ref<unknown> }) {
  useImperativeHandle(ref, () => ({ takePictureAsync: async () => ({ uri: 'file:///face.jpg' }) }))
  return <View testID="camera" {...props} />
}

jest.mock('expo-image-manipulator', () => ({
  ImageManipulator: {
    manipulate: () => {
      throw new Error('Out of memory')
    },
  },
}))

const mockDelete = jest.fn()
jest.mock('expo-file-system', () => ({
  File: function File(uri: string) {
    return { delete: () => mockDelete(uri) }
  },
}))

test('no photo is taken before the camera is ready, and none stays that cannot be shrunk', async () => {
  const camera = createRef<LiveCameraRef>()
  const take = () => camera.current?.take({ quality: 1, width: 500, height: 500 })
  await render(<LiveCamera ref={camera} side="front" flash="off" />)
  await expect(take()).rejects.toThrow('not ready')

  await fireEvent(screen.getByTestId('camera'), 'cameraReady')
  await expect(take()).rejects.toThrow('Out of memory')
  expect(mockDelete.mock.calls).toEqual([['file:///face.jpg']])
})
