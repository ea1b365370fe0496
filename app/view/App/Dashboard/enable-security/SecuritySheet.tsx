import { useState } from 'react'
import { Image } from 'react-native'

import { DynamicModal } from '@/components/dynamic-modal/DynamicModal'
import { useBiometricSensorType } from '@/components/pin-step/useBiometricSensorType'
import { Box, Divider, Text } from '@/components/primitives'
import { RadioList } from '@/components/radio-list/RadioList'
import type { useSheetExit } from '@/components/sheet-exit/useSheetExit'
import { alert } from '@/platform/alert'
import { setItemToStorage } from '@/services/storage'

const OPTIONS = [
  { loginOption: 'biometrics', label: 'Kova PIN & Biometrics', button: 'Enable PIN & Biometrics' },
  { loginOption: 'pin', label: 'Kova PIN only', button: 'Enable PIN' },
]

type Props = { sheet: ReturnType<typeof useSheetExit> }

/** Offers to sign in by PIN from now on. */
export function SecuritySheet({ sheet }: Props) {
  const sensor = useBiometricSensorType()
  const [chosen, setChosen] = useState<(typeof OPTIONS)[number]>()

  const rememberAnswer = () => setItemToStorage('securityModalClosed', 'true')

  const enable = async () => {
    if (!chosen) return
    await setItemToStorage('loginOption', chosen.loginOption)
    await rememberAnswer()
    sheet.close()
  }

  const dismiss = () => {
    void rememberAnswer()
    sheet.exit(() =>
      alert(
        "You'll have to sign in with your email and password everytime",
        'To turn on your Kova PIN, go to More > Security',
      ),
    )
  }

  return (
    <DynamicModal
      {...sheet.props}
      toggleModalVisibility={dismiss}
      type="fixedHeight"
      height={420}
      headerText="Enable Security"
      buttons={[
        {
          text: chosen?.button ?? 'Enable ',
          disabled: !chosen,
          onPress: () => void enable(),
        },
      ]}
    >
      <Box flexDirection="row" alignItems="center" gap={24} mb="m">
        <Image
          source={require('@/assets/future/images/lock-teal.png')}
          // The drawing has air around it.
          style={{ width: 71, height: 71, marginHorizontal: -12 }}
        />
        <Text color="soft-tect" flex={1}>
          Sign in and confirm transactions with your phone's fingerprint/facial recognition and Kova
          PIN
        </Text>
      </Box>
      <Divider />
      <RadioList
        label="Sign in by"
        // Who chose biometrics without a sensor would have neither them nor the PIN.
        options={OPTIONS.filter(({ loginOption }) => sensor || loginOption === 'pin')}
        nameOf={({ label }) => label}
        chosen={chosen}
        onChoose={setChosen}
      />
    </DynamicModal>
  )
}
