import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'

import { Icon } from '@/components/icons'
import { Box, Text, Touchable } from '@/components/primitives'
import { useToggle } from '@/services/useToggle'
import { riskOf } from '@/view/App/Plans/catalogue/risk-levels'

import { Heading } from './Heading'
import { Badge } from './Percentage'
import { ToolTip } from './ToolTip'

type Props = {
  text: string
  picture: ReactNode
  /** What it earns, as a badge. */
  returns: ReactNode
  riskLevel: string
  hint: string
  isCapitalGuaranteed?: boolean
  areReturnsGuaranteed?: boolean
}

export function WhatsInIt({
  text,
  picture,
  returns,
  riskLevel,
  hint,
  isCapitalGuaranteed = false,
  areReturnsGuaranteed = false,
}: Props) {
  const [showsHint, { toggle, off }] = useToggle()
  const risk = riskOf(riskLevel)

  return (
    <>
      <Heading text="What’s in it?" />
      <Text variant="body-13-regular" color="soft-tect" textAlign="center" mb="s">
        {text}
      </Text>
      {picture}
      <Fact label="Expected returns">{returns}</Fact>
      <Box style={styles.fact}>
        <Touchable aria-expanded={showsHint} hitSlop={13} style={styles.risk} onPress={toggle}>
          <Text variant="body-13-regular" color="soft-tect">
            Risk level
          </Text>
          <Icon name="info" size={16} />
        </Touchable>
        <Badge color={risk?.color}>{risk?.text ?? riskLevel}</Badge>
      </Box>
      {showsHint ? (
        <ToolTip text={hint} hideToolTip={off} />
      ) : (
        <>
          <Fact label="Capital guaranteed">
            <Badge>{isCapitalGuaranteed ? 'Yes' : 'No'}</Badge>
          </Fact>
          <Fact label="Returns guaranteed">
            <Badge>{areReturnsGuaranteed ? 'Yes' : 'No'}</Badge>
          </Fact>
        </>
      )}
    </>
  )
}

const Fact = ({ label, children }: { label: string; children: ReactNode }) => (
  <Box style={styles.fact}>
    <Text variant="body-13-regular" color="soft-tect">
      {label}
    </Text>
    {children}
  </Box>
)

const styles = StyleSheet.create({
  fact: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  risk: { flexDirection: 'row', alignItems: 'center', gap: 6 },
})
