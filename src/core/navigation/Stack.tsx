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
  /** The colours behind an iPhone's status bar and home indicator. */
  edges?: Edges
  options?: NativeStackNavigationOptions
  /** The screen's default parameters. */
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
  /** Called before each step back, by key, header, swipe or code, with the name of the screen that it uncovers. */
  onBack?: (uncovered: string) => void
}

/** How many screens a move takes off the top; none unless it is a step back. */
function stepsBack({ type, payload }: NavigationAction) {
  if (type === 'GO_BACK') return 1
  return type === 'POP' && payload && 'count' in payload ? Number(payload.count) : 0
}

/** Draws a screen within the safe area, with a status bar that can be read on its colour. */
const edged = ({ options, ...shown }: Shown, edges?: Edges) => (
  <>
    <ReadableStatusBar on={behindStatusBar(options, edges)} />
    <SafeArea {...edges}>{coverable(shown)}</SafeArea>
  </>
)
type Shown = Parameters<typeof coverable>[0] & { options: NativeStackNavigationOptions }

/**
 * The colour behind the status bar: the header's, else that of the safe area's upper edge, else the screen's own, which
 * for a dialog is its veil.
 */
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
