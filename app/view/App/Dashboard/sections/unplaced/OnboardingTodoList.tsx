/*
 * Lists the steps a user has yet to take, such as starting a plan or linking a card, and opens the
 * right screen for each. Whether a step is done is derived on each render from the wallet query,
 * the verification hook and the store; nothing is ticked off here. Only the cards are fetched by
 * this section itself. Finished steps are filtered out, and the section disappears once nothing is
 * left to show.
 */
import { useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'

import { useVerification } from '@/api/account-hooks/useVerification'
import { useWalletQuery } from '@/api/queries/wallet'
import { Glyph, Icon } from '@/components/icons'
import { Box, Text, Touchable } from '@/components/primitives'
import { paths } from '@/navigation/paths'
import { Bones } from '@/platform/bones'
import { Entrance } from '@/platform/entrance'
import { fetchUserCardsDispatcher } from '@/store/card/unplaced'
import { useAppDispatch, useAppSelector } from '@/store/hooks'
import { selectAppUser } from '@/store/user/selectors'
import { SectionTitle } from '@/view/App/Dashboard/sections/SectionTitle'

/** What is still to do before money works for the user. */
export function OnboardingTodoList() {
  const navigation = useNavigation()
  const dispatch = useAppDispatch()
  const { wallet, requestStatus } = useWalletQuery()
  const { itemsVerified, itemsToVerify, idVerifiedStatus } = useVerification()
  const { hasBuildWealth } = useAppSelector(selectAppUser)
  const plan = useAppSelector((state) => state.plan)
  const card = useAppSelector((state) => state.card)
  useEffect(() => {
    void dispatch(fetchUserCardsDispatcher())
  }, [dispatch])

  // Either source is enough: the flag on the user, or a Build Wealth plan that is already in the
  // store.
  const isPlanned = hasBuildWealth || plan.buildWealthPlan.type === 'build-wealth'
  // Number turns text into figures, and an undefined balance into NaN, which fails both
  // comparisons. The limits differ: a balanceUsd of 0.8 is not enough by itself, while a
  // totalBalance of 0.8 is.
  const hasMoney = Number(wallet.balanceUsd) > 1 || Number(wallet.totalBalance) > 0
  const isVerified = itemsVerified === itemsToVerify

  // The order here is the order on screen. The const assertion keeps the icon names as literal
  // types instead of widening them to string.
  const steps = [
    {
      isDone: isPlanned,
      icon: 'graph',
      title: "Start a 'Build Wealth' Plan",
      subtitle: 'Own your future',
      badge: 'Pending',
      open: () => navigation.navigate('BuildWealth'),
    },
    {
      isDone: hasMoney,
      icon: 'bank',
      title: 'Add Money',
      subtitle: 'Start your investment journey',
      badge: 'Pending',
      open: () => navigation.navigate(...paths.wallet({ screen: 'AddMoney' })),
    },
    {
      isDone: card.cards.some(({ isDefault }) => isDefault),
      icon: 'plus-dark-outline',
      title: 'Link a card',
      subtitle: 'Automate your investments',
      badge: 'Pending',
      open: () =>
        navigation.navigate(
          ...paths.signedIn({ screen: 'AccountsAndCardsStack', params: { screen: 'Cards' } }),
        ),
    },
    {
      isDone: isVerified,
      icon: 'more-avatar',
      title: 'Verify your identity',
      subtitle: 'We need to know who you are',
      badge: `${itemsVerified}/${itemsToVerify} Verified`,
      open: () =>
        navigation.navigate(
          ...paths.signedIn({ screen: 'IDStack', params: { screen: 'IDVerification' } }),
        ),
    },
  ] as const
  // The titles become the React keys of the rows, so they must differ from one another.
  const open = steps.filter(({ isDone }) => !isDone)
  // Both conditions are needed to hide the section: no open step, and a status other than 'Not
  // Verified'. As this comes before the pending check, a user who is done sees no bones during a
  // reload.
  if (open.length === 0 && idVerifiedStatus !== 'Not Verified') return null

  // One pending source is enough to hold back the whole list. Otherwise a step could appear as
  // open and vanish as soon as its data arrives.
  const isPending = [requestStatus, plan.requestStatus, card.requestStatus].includes('pending')

  return (
    <Box>
      <SectionTitle title="To-Do List" />
      {isPending ? (
        <Bones isLoading layout={[{ key: 'row', height: 60, borderRadius: 12 }]} />
      ) : (
        <Entrance animation="slideInLeft" duration={700}>
          {open.map((step) => (
            <Touchable key={step.title} onPress={step.open}>
              <Box flexDirection="row" alignItems="center" gap={12} py="m">
                <Icon name={step.icon} size={33} />
                <Box flex={1}>
                  <Text>{step.title}</Text>
                  <Text color="soft-tect">{step.subtitle}</Text>
                </Box>
                <Text color="red">{step.badge}</Text>
                <Glyph name="chevron-forward" size={20} />
              </Box>
            </Touchable>
          ))}
        </Entrance>
      )}
    </Box>
  )
}
