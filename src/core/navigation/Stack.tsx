import type { NavigationAction } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'
import { useState, type ComponentType } from 'react'
import { StyleSheet } from 'react-native'
import { SafeArea, type Edges } from '../../platform/SafeArea'
import { ReadableStatusBar } from '../shell'
import { coverable } from './coverable'

/** A dialog lies over the darkened screen below it. */
export type StackRoute = {
  screen: ComponentType
  isDialog?: boolean
  /** What is behind an iPhone's clock and home bar. */
  edges?: Edges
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
      screenLayout={(shown) => edged(shown, routes[shown.route.name]?.edges)}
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

/** Lays a screen out between its edges, with the clock as it can be read there. */
const edged = ({ options, ...shown }: Shown, edges?: Edges) => (
  <>
    <ReadableStatusBar on={behindStatusBar(options, edges)} />
    <SafeArea {...edges}>{coverable(shown)}</SafeArea>
  </>
)
type Shown = Parameters<typeof coverable>[0] & { options: NativeStackNavigationOptions }

/** The colour of the screen's bar, else that of its upper edge, through which a dialog's veil shows. */
function behindStatusBar(look: NativeStackNavigationOptions, edges?: Edges) {
  const { headerShown, headerStyle, contentStyle } = look
  const colour = headerShown
    ? StyleSheet.flatten(headerStyle)?.backgroundColor
    : (edges?.top ?? StyleSheet.flatten(contentStyle)?.backgroundColor)
  return colour ?? 'white'
}

const dialog: NativeStackNavigationOptions = {
  presentation: 'transparentModal',
  animation: 'fade',
  contentStyle: { backgroundColor: 'rgba(0,0,0,0.7)' },
}
