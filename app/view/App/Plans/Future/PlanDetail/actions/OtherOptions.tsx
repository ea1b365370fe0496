import { StackActions, useNavigation } from '@react-navigation/native'
import { Fragment } from 'react'

import { useDeletePlanMutation } from '@/api/money/plan-payments'
import { useDisplayMessage } from '@/api/queries/messages'
import type { UserPlan } from '@/api/types/plans'
import { DynamicModal } from '@/components/dynamic-modal/DynamicModal'
import { DeleteIcon, Icon, PersonalizeIcon, PlanHistoryIcon } from '@/components/icons'
import { Box, Divider, Text, Touchable } from '@/components/primitives'
import type { useSheetExit } from '@/components/sheet-exit/useSheetExit'
import { useStayWhile } from '@/components/stay-while/useStayWhile'
import { Loader } from '@/components/ui-kit/loader/Loader'
import { paths } from '@/navigation/paths'
import { alert } from '@/platform/alert'
import { plansPage } from '@/view/App/Plans/plan-pages'

type Props = { plan: UserPlan; sheet: ReturnType<typeof useSheetExit> }

export function OtherOptions({ plan, sheet }: Props) {
  const navigation = useNavigation()
  const { displaySuccess } = useDisplayMessage()
  const { mutate: deletePlan, isPending } = useDeletePlanMutation()
  useStayWhile(isPending)

  const handleDelete = () =>
    deletePlan(plan.id, {
      onSuccess: () => {
        displaySuccess('Delete Successful', 'Successfully deleted your plan')
        // The page of a plan that is gone must not stay in the tab where it was opened.
        navigation.dispatch(StackActions.popToTop())
        navigation.navigate(...plansPage)
      },
    })

  const askToDelete = () => {
    // What a matured plan held has gone into the wallet: its balance is only for show.
    // A balance that is not known is not an empty one.
    if (!plan.isClosed && !(Number(plan.currentBalance ?? NaN) <= 0)) {
      alert('Error', "You can't delete a plan with funds in it.")
      return
    }
    alert('Delete Plan', 'Are you sure you want to delete this plan?', [
      { text: 'Yes', style: 'cancel', onPress: handleDelete },
      { text: 'No' },
    ])
  }

  const options = [
    {
      label: 'Personalize Plan',
      icon: <PersonalizeIcon />,
      opensPage: true,
      onPress: () =>
        navigation.navigate(
          ...paths.signedIn({
            screen: 'EditPlanStack',
            params: { screen: 'EditPlan', params: { plan } },
          }),
        ),
    },
    {
      label: 'Plan History',
      icon: <PlanHistoryIcon />,
      opensPage: true,
      onPress: () =>
        navigation.navigate(
          ...paths.signedIn({
            screen: 'PlanHistory',
            params: { planId: plan.id, planName: plan.name },
          }),
        ),
    },
    { label: 'Delete Plan', icon: <DeleteIcon />, opensPage: false, onPress: askToDelete },
  ]

  return (
    <>
      <DynamicModal type="content" headerText="Other Options" {...sheet.props}>
        {options
          .filter(({ opensPage }) => !(plan.isClosed && opensPage))
          .map(({ label, icon, opensPage, onPress }, position) => (
            <Fragment key={label}>
              {position > 0 && <Divider />}
              <Touchable onPress={() => sheet.exit(onPress)}>
                <Box flexDirection="row" alignItems="center" gap={16} py="s">
                  {icon}
                  <Text variant="body-17-regular" flex={1}>
                    {label}
                  </Text>
                  {opensPage && <Icon name="arrow-right" ignoreSize />}
                </Box>
              </Touchable>
            </Fragment>
          ))}
      </DynamicModal>
      <Loader isLoading={isPending} />
    </>
  )
}
