import { StyleSheet, View } from 'react-native'

import { spacing } from '@/components/theme/tokens'
import { pageEvents } from '@/platform/pageEvents.web'
import { PanelButton } from '@/platform/PanelButton'

import type { PayByBank as Native } from './payByBank'

export const PayByBank: typeof Native = ({ enabled }) => (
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

function answer(status: 'COMPLETED' | 'FAILED') {
  // Unit tests have no address.
  const origin = globalThis.location?.origin ?? 'http://localhost'
  pageEvents.send('app-link', `${origin}/hooks/volume?status=${status}&paymentId=browser`)
}

const styles = StyleSheet.create({ panel: { gap: spacing.s } })
