import { Bleed } from '@/components/primitives'
import { getComputedHeight, getComputedWidth } from '@/components/theme'
import { Bones } from '@/platform/bones'

const TILE = {
  width: getComputedWidth(188),
  height: getComputedHeight(243),
  marginRight: 16,
  borderRadius: 15,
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
