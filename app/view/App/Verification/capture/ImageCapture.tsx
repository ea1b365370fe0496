import { Icon } from '@/components/icons'
import { Box, Text, Touchable } from '@/components/primitives'

type Props = {
  /** Whether a photo was taken. */
  isImage: boolean
  captureAction: () => void
  cancelAction: () => void
  retakeAction: () => void
  acceptAction: () => void
}

/** The buttons below the camera. */
export const ImageCapture = ({
  isImage,
  captureAction,
  cancelAction,
  retakeAction,
  acceptAction,
}: Props) => (
  <Box px="m" pb="m">
    <Text
      variant="button-14-medium"
      color="white"
      letterSpacing={1}
      textAlign="center"
      // Keeps its room, so that the buttons stay where they are.
      style={{ opacity: isImage ? 0 : 1 }}
    >
      PHOTO
    </Text>
    <Box flexDirection="row" alignItems="center" minHeight={60} mt="m">
      <Box flex={1} alignItems="flex-start">
        <TextButton
          text={isImage ? 'Retake' : 'Cancel'}
          onPress={isImage ? retakeAction : cancelAction}
        />
      </Box>
      {!isImage && (
        <Touchable aria-label="Take photo" onPress={captureAction}>
          <Icon name="capture" size={60} />
        </Touchable>
      )}
      <Box flex={1} alignItems="flex-end">
        {isImage && <TextButton text="Use photo" onPress={acceptAction} />}
      </Box>
    </Box>
  </Box>
)

const TextButton = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Touchable hitSlop={12} onPress={onPress}>
    <Text variant="body-17-regular" color="white">
      {text}
    </Text>
  </Touchable>
)
