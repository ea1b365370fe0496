import { usePlans } from '@/api/queries/plans'
import type { UserPlan } from '@/api/types/plans'
import { Page } from '@/components/page/Page'
import { EmptyList } from '@/components/paged-list/EmptyList'
import { PagedList } from '@/components/paged-list/PagedList'
import { screenWidth } from '@/components/theme'
import { PlanCard } from '@/view/App/Plans/plan-tiles/PlanCard'

type Props = { onSelect: (plan: UserPlan) => void }

/** All plans of the user, one below the other. */
export function PlanPages({ onSelect }: Props) {
  const { plans, ...list } = usePlans(true)

  return (
    <Page title="Your plans" preset="fixed">
      <PagedList
        list={list}
        items={plans}
        failure="Failed to fetch plans"
        empty={<EmptyList text="Your plans will appear here." />}
        contentContainerStyle={{ gap: 20, paddingHorizontal: 20, paddingBottom: 20 }}
        renderItem={({ item }) => (
          <PlanCard
            plan={item}
            width={screenWidth - 40}
            height={335}
            onNavigate={() => onSelect(item)}
          />
        )}
      />
    </Page>
  )
}
