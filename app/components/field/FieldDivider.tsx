import { Box } from '@/components/primitives'

/** Between the text and what stands before it. It ends below the raised label, which would cut it. */
export const FieldDivider = () => <Box width={1} alignSelf="stretch" my={12} bg="offWhiteLight" />
