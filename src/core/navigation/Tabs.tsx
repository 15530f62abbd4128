import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs'
import { useState, type ComponentType } from 'react'
import { enableScreens, screensEnabled } from 'react-native-screens'
import { coverable } from './coverable'

export type TabRoute = { screen: ComponentType; options: BottomTabNavigationOptions }

/** Screens side by side, chosen in a bar at the bottom; often each is a `Stack`. Back leads to the first. */
export function Tabs({ routes, options }: TabsProps) {
  const [{ Navigator, Screen }] = useState(createTabs)
  return (
    <Navigator
      backBehavior="firstRoute"
      screenOptions={{ headerShown: false, ...options }}
      screenLayout={coverable}
    >
      {Object.entries(routes).map(([name, { screen, options }]) => (
        <Screen key={name} name={name} component={screen} options={options} />
      ))}
    </Navigator>
  )
}
type TabsProps = {
  routes: Record<string, TabRoute>
  /** For every tab, and how the bar looks. */
  options?: BottomTabNavigationOptions
}

function createTabs() {
  // In a browser it must be asked to hide the tabs that aren't chosen.
  if (!screensEnabled()) enableScreens()
  return createBottomTabNavigator()
}
