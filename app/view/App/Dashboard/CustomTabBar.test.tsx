import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import { NavigationContainer } from '@react-navigation/native'
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Button, Text } from 'react-native'

import { CustomTabBar } from './CustomTabBar'

type Params = { Home: undefined; Wallet: { card?: string }; More: undefined }
const Tabs = createBottomTabNavigator<Params>()

test('a tab comes back with its parameters, unless a listener cancels the press', async () => {
  await render(
    <NavigationContainer>
      <Tabs.Navigator tabBar={(props) => <CustomTabBar {...props} />}>
        <Tabs.Screen name="Home">
          {({ navigation }) => (
            <Button
              title="Open card"
              onPress={() => navigation.navigate('Wallet', { card: '7' })}
            />
          )}
        </Tabs.Screen>
        <Tabs.Screen name="Wallet">
          {({ route }) => <Text>Card {route.params.card}</Text>}
        </Tabs.Screen>
        <Tabs.Screen name="More" listeners={{ tabPress: (event) => event.preventDefault() }}>
          {() => <Text>Settings</Text>}
        </Tabs.Screen>
      </Tabs.Navigator>
    </NavigationContainer>,
  )
  const press = (name: string) => fireEvent.press(screen.getByRole('tab', { name }))

  await fireEvent.press(screen.getByRole('button', { name: 'Open card' }))
  await press('Home')
  await press('Wallet')
  expect(screen.getByText('Card 7')).toBeOnTheScreen()
  expect(screen.getByRole('tab', { name: 'Wallet', selected: true })).toBeOnTheScreen()

  await press('More')
  expect(screen.getByRole('tab', { name: 'Wallet', selected: true })).toBeOnTheScreen()
  expect(screen.queryByText('Settings')).toBeNull()
})
