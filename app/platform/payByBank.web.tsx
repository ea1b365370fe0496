import { StyleSheet, View } from 'react-native'

import { spacing } from '@/components/theme/tokens'
import { pageEvents } from '@/platform/pageEvents.web'
import { PanelButton } from '@/platform/PanelButton'

import type { PayByBank as Native } from './payByBank'

export const PayByBank: typeof Native = ({ enabled, returnAddresses: [address], payment }) => {
  // This bank has no names of its own: each payment has that of its request.
  const answer = (status: 'COMPLETED' | 'FAILED') =>
    pageEvents.send('app-link', `${address}?status=${status}&paymentId=${payment.reference}`)

  return (
    <View style={styles.panel}>
      <PanelButton text="Approve" disabled={!enabled} onPress={() => answer('COMPLETED')} />
      <PanelButton
        text="Decline"
        look="secondary"
        disabled={!enabled}
        onPress={() => answer('FAILED')}
      />
    </View>
  )
}

const styles = StyleSheet.create({ panel: { gap: spacing.s } })
