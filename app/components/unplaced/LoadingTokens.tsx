/*
 * Builds the placeholder layout once, when the module loads, and hands the same array to every
 * render. Hooks cannot run there, so the colour comes from the light palette.
 */
import { themeColors } from '@/components/theme/palette'
import { type Bone, Bones } from '@/platform/bones'

/**
 * place is spread last to override the defaults: the logo becomes a circle of 42 with radius 21.
 */
const bone = (key: string, place: Omit<Bone, 'key'>): Bone => ({
  key,
  position: 'absolute',
  height: 14,
  borderRadius: 0,
  backgroundColor: themeColors.light.offWhite,
  ...place,
})

const LAYOUT = ['loadingChild1', 'loadingChild2', 'loadingChild3'].map((key) => ({
  key,
  height: 72,
  children: [
    bone('logo', { top: 20, left: 0, width: 42, height: 42, borderRadius: 21 }),
    bone('name', { top: 20, left: 60, width: 72 }),
    bone('network', { top: 45, left: 60, width: 115 }),
  ],
}))

/** Three rows in place of a list of tokens. */
export function LoadingTokens({ isLoading }: { isLoading: boolean }) {
  return <Bones isLoading={isLoading} layout={LAYOUT} />
}
