import type { NavigationAction } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'
import { useState, type ComponentType } from 'react'
import { SafeArea, type Edges } from '../../platform/SafeArea'
import { coverable } from './coverable'

/** A dialog lies over the darkened screen below it. */
export type StackRoute = {
  screen: ComponentType
  isDialog?: boolean
  /** What is behind an iPhone's clock and home bar; null where the screen draws that itself. */
  edges?: Edges | null
  options?: NativeStackNavigationOptions
  /** What the screen starts with where a move gives nothing else. */
  params?: object
}

/** Screens one over the other; those below stay as they were left. */
export function Stack({ routes, first, options, onBack }: StackProps) {
  const [{ Navigator, Screen }] = useState(() => createNativeStackNavigator())
  return (
    <Navigator
      initialRouteName={first}
      screenOptions={{ headerShown: false, ...options }}
      screenLayout={({ children, ...shown }) => {
        const { edges } = routes[shown.route.name] ?? {}
        return coverable({
          ...shown,
          children: edges === null ? children : <SafeArea {...edges}>{children}</SafeArea>,
        })
      }}
      screenListeners={({ navigation, route }) => ({
        beforeRemove: ({ data }) => {
          const shown = navigation.getState().routes
          const uncovered = shown.at(-1 - stepsBack(data.action))
          if (route.key === shown.at(-1)?.key && uncovered && uncovered.key !== route.key)
            onBack?.(uncovered.name)
        },
      })}
    >
      {Object.entries(routes).map(([name, { screen, isDialog, options, params }]) => (
        <Screen
          key={name}
          name={name}
          component={screen}
          initialParams={params}
          options={{ ...(isDialog && dialog), ...options }}
        />
      ))}
    </Navigator>
  )
}
type StackProps = {
  routes: Record<string, StackRoute>
  first: string
  /** For every screen. A header shows only with `headerShown`. */
  options?: NativeStackNavigationOptions
  /** Hears of each step back before it is made, by key, header, swipe or call, and which screen it uncovers. */
  onBack?: (uncovered: string) => void
}

/** How many screens a move takes off the top; none unless it is a step back. */
function stepsBack({ type, payload }: NavigationAction) {
  if (type === 'GO_BACK') return 1
  return type === 'POP' && payload && 'count' in payload ? Number(payload.count) : 0
}

const dialog: NativeStackNavigationOptions = {
  presentation: 'transparentModal',
  animation: 'fade',
  contentStyle: { backgroundColor: 'rgba(0,0,0,0.7)' },
}
