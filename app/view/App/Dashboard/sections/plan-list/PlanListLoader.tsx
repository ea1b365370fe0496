import { Bleed } from '@/components/primitives'
import { getComputedHeight, getComputedWidth } from '@/components/theme'
import { Bones } from '@/platform/bones'

const TILE = {
  width: getComputedWidth(188),
  height: getComputedHeight(243),
  marginRight: 20,
  borderRadius: 15,
  opacity: 0.6,
}

export const PlanListLoader = () => (
  <Bleed horizontal="m" overflow="hidden">
    <Bones
      isLoading
      layout={[
        {
          key: 'tiles',
          flexDirection: 'row',
          paddingTop: 16,
          paddingHorizontal: getComputedWidth(20),
          paddingBottom: getComputedWidth(20),
          children: [
            { key: 'first', ...TILE },
            { key: 'second', ...TILE },
          ],
        },
      ]}
    />
  </Bleed>
)
