import { Box, Text } from '@/components/primitives'

export const SectionTitle = ({ title, subtitle }: { title: string; subtitle?: string }) => (
  <Box my="m">
    <Text role="heading" variant="header-h3-18-reg">
      {title}
    </Text>
    {subtitle && <Text color="soft-tect">{subtitle}</Text>}
  </Box>
)
