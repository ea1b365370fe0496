import { useIsFocused } from '@react-navigation/native'
import { Image, useWindowDimensions } from 'react-native'

import { Icon } from '@/components/icons'
import { Box, Touchable } from '@/components/primitives'
import { Screen } from '@/components/screen/Screen'
import { LiveCamera } from '@/platform/liveCamera'

import { CameraOverlay } from './CameraOverlay'
import { ImageCapture } from './ImageCapture'
import { type CaptureOptions, useImageCapture } from './useImageCapture'

/** The page of the app's own camera. */
export function Camera(options: CaptureOptions) {
  const { height } = useWindowDimensions()
  const isFocused = useIsFocused()
  const capture = useImageCapture(options)
  const { image, cameraRef, cameraType, flashMode } = capture

  return (
    <Screen
      statusBar="light-content"
      backgroundColor="black"
      style={{ justifyContent: 'space-between' }}
    >
      <Box flexDirection="row" justifyContent="space-between" px="m" py={20}>
        <Touchable
          role="switch"
          aria-label="Flash"
          aria-checked={flashMode === 'on'}
          hitSlop={8}
          onPress={capture.toggleFlash}
        >
          <Icon name="flash" size={28} style={{ opacity: flashMode === 'on' ? 1 : 0.5 }} />
        </Touchable>
        <Touchable aria-label="Switch camera" hitSlop={8} onPress={capture.toggleCamera}>
          <Icon name="camera-flip" size={28} />
        </Touchable>
      </Box>

      <Box height={height * 0.55}>
        {image ? (
          <Image source={{ uri: image.uri }} aria-label="Your photo" style={{ flex: 1 }} />
        ) : (
          <>
            {/* Phones have one camera view at a time, and another page may have opened its own. */}
            {capture.isAllowed && isFocused && (
              <LiveCamera ref={cameraRef} side={cameraType} flash={flashMode} />
            )}
            <CameraOverlay preset={options.preset} />
          </>
        )}
      </Box>

      <ImageCapture
        isImage={Boolean(image)}
        captureAction={capture.handleCapture}
        cancelAction={capture.handleBack}
        retakeAction={capture.handleRetake}
        acceptAction={capture.handleNextScreen}
      />
    </Screen>
  )
}
