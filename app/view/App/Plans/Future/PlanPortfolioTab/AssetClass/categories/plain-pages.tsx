import type { YearlyReturn } from '@/api/types/plans'
import { ListItem } from '@/components/list-item/ListItem'
import { Box, Divider, Text } from '@/components/primitives'

import { Heading } from './Heading'
import { Percentage } from './Percentage'

export const HowItWorks = ({ points }: { points: string[] }) => (
  <>
    <Heading text="How it works ." />
    <Box gap="m" mt="s">
      {points.map((point) => (
        <ListItem key={point}>{point}</ListItem>
      ))}
    </Box>
  </>
)

export const HistoricalPerformance = ({ performance = [] }: { performance?: YearlyReturn[] }) => (
  <>
    <Heading text="Historical Performance" />
    {performance.length === 0 && (
      <Text variant="body-12-regular" color="soft-tect" textAlign="center">
        No Historical data available
      </Text>
    )}
    {performance.map(({ year, returnsPercentage }) => (
      <Box key={year}>
        <Box flexDirection="row" alignItems="center" justifyContent="space-between" height={56}>
          <Text variant="num-reg-16">{year}</Text>
          <Percentage value={returnsPercentage} />
        </Box>
        <Divider />
      </Box>
    ))}
  </>
)

type DisclosuresProps = { heading: string; paragraphs: string[] }

export const Disclosures = ({ heading, paragraphs }: DisclosuresProps) => (
  <>
    <Heading text={heading} />
    <Text variant="body-13-regular" color="soft-tect" textAlign="center">
      {paragraphs.join('\n\n')}
    </Text>
  </>
)
