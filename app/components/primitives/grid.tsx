import { Box, type BoxProps } from './Box'

type GridProps = BoxProps & { alignHorizontal?: 'justify' | 'center'; alignVertical?: 'center' }

/** Lays `Row`s out side by side. */
export function Grid({ alignHorizontal, alignVertical, ...props }: GridProps) {
  return (
    <Box
      flexDirection="row"
      justifyContent={alignHorizontal === 'justify' ? 'space-between' : alignHorizontal}
      alignItems={alignVertical}
      {...props}
    />
  )
}

type RowProps = Omit<BoxProps, 'width'> & { width?: BoxProps['width'] | 'content' }

/** A cell of a `Grid`. Those without a width share what the others leave. */
export function Row({ width, ...props }: RowProps) {
  if (width === undefined) return <Box flex={1} {...props} />
  return <Box width={width === 'content' ? undefined : width} {...props} />
}
