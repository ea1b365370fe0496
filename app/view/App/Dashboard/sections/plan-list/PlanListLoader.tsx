import { Bleed } from '@/components/primitives'
import { getComputedHeight, getComputedWidth } from '@/components/theme'
import { type Bone, Bones } from '@/platform/bones'

/** Of the same height as what a newcomer sees above the tiles. */
const NEWCOMER: Bone[] = [
  { key: 'profile', height: 60, borderRadius: 12 },
  { key: 'heading', width: 120, height: 16, marginTop: 44 },
  { key: 'invitation', width: '80%', height: 14, marginTop: 16, marginBottom: 4 },
]

const TILE = {
  width: getComputedWidth(188),
  height: getComputedHeight(243),
  marginRight: 20,
  borderRadius: 15,
  opacity: 0.6,
}

export const PlanListLoader = ({ isFirstLook = false }) => (
  <>
    {isFirstLook && <Bones isLoading layout={NEWCOMER} />}
    <Bleed horizontal="m" overflow="hidden">
      <Bones
        isLoading
        layout={[
          {
            key: 'tiles',
            flexDirection: 'row',
            paddingTop: 16,
            paddingLeft: 16,
            paddingBottom: 32,
            children: [
              { key: 'first', ...TILE },
              { key: 'second', ...TILE },
            ],
          },
        ]}
      />
    </Bleed>
  </>
)
