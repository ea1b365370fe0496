import { CustomKeyboard } from '@/components/code-keypad/CustomKeyboard'
import { Icon } from '@/components/icons'
import { Page } from '@/components/page/Page'
import { Box } from '@/components/primitives'
import { Loader } from '@/components/ui-kit/loader/Loader'
import type { RequestStatus } from '@/services/helpers/requests'
import { useUserHasPin } from '@/services/settings-store'

import { useBiometricSensorType } from './useBiometricSensorType'

type Props = {
  title?: string
  text?: string
  makeApiRequest: (pin: string) => unknown
  requestStatus: RequestStatus
  onBiometricIconPress: () => void
}

/** Takes the transaction PIN. What happens with it is up to `usePinStep`, which gives the rest. */
export function GenericPinScreen({
  title = 'Enter your Kova PIN',
  text = 'Confirm your transaction',
  makeApiRequest,
  requestStatus,
  onBiometricIconPress,
}: Props) {
  const hasPin = useUserHasPin()
  const sensorType = useBiometricSensorType()
  const isPending = requestStatus === 'pending'

  return (
    <Page heading={title} text={text}>
      <Box flexGrow={1} mt="xl">
        <CustomKeyboard
          disabled={isPending}
          onInputComplete={makeApiRequest}
          iconBottomLeft={
            hasPin && sensorType ? (
              <Icon
                name={sensorType === 'Face ID' ? 'faceid-dark' : 'fingerprint-dark'}
                size={42}
              />
            ) : undefined
          }
          onIconBottomLeftPress={onBiometricIconPress}
        />
      </Box>
      <Loader isLoading={isPending} />
    </Page>
  )
}
