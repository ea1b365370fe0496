import { useEffect, useState } from 'react'

import { Icon } from '@/components/icons'
import { Box, Text, Touchable } from '@/components/primitives'
import { firebaseAnalytics } from '@/services/analytics'
import { copyToClipboard } from '@/services/helpers'

const COPIED_FOR = 3000

type Props = { bankName?: string; accountNo?: string }

export function AccountInfo({ bankName, accountNo = '' }: Props) {
  const [isCopied, setIsCopied] = useState(false)

  useEffect(() => {
    if (!isCopied) return
    const timer = setTimeout(() => setIsCopied(false), COPIED_FOR)
    return () => clearTimeout(timer)
  }, [isCopied])

  const copy = () => {
    copyToClipboard(accountNo)
    firebaseAnalytics.logEvent('copy_item', {
      origin_screen_name: 'Account info',
      item_name: 'account number',
    })
    setIsCopied(true)
  }

  return (
    <Box flexDirection="row" alignItems="center" gap="m" py="m">
      <Box flex={1}>
        <Text variant="reg-14-text" color="primary" numberOfLines={1}>
          {bankName}
        </Text>
        <Text variant="header-display-32-reg" numberOfLines={1} adjustsFontSizeToFit>
          {accountNo}
        </Text>
      </Box>
      <Touchable
        aria-label="Copy account number"
        hitSlop={5}
        disabled={isCopied}
        style={{ opacity: isCopied ? 0.5 : 1 }}
        onPress={copy}
      >
        <Icon name="clipboard-outline" size={35} />
      </Touchable>
    </Box>
  )
}
