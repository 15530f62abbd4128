import { CommonActions, StackActions } from '@react-navigation/native'
import type { NavigationAction, NavigationContainerRef, ParamListBase } from '@react-navigation/native'

export type Container = NavigationContainerRef<ParamListBase>
export type Navigation = { back: () => boolean; join: (container: Container) => () => void }

/** A feature's moves between its screens, for code that stands in none of them. Without an open root they do nothing. */
export function createNavigation<Name extends string>() {
  /** Several copies of the root may be open; the newest gets the moves. */
  let open: Container[] = []
  const send = (action: NavigationAction) => {
    const newest = open.at(-1)
    if (newest?.isReady()) newest.dispatch(action)
    else newest?.addListener('ready', () => newest.dispatch(action))
  }
  return {
    /** Returns to the screen where the stack holds it, else opens it. New parameters join those that it has. */
    navigate: (name: Name, params?: object) =>
      send(CommonActions.navigate(name, { ...params }, { pop: true, merge: true })),
    push: (name: Name, params?: object) => send(StackActions.push(name, { ...params })),
    /** Puts the screen in the place of the one on top. */
    replace: (name: Name, params?: object) => send(StackActions.replace(name, { ...params })),
    /** Leaves this screen as the only one. */
    reset: (name: Name, params?: object) =>
      send(CommonActions.reset({ routes: [{ name, params: { ...params } }] })),
    /** Tells whether there was a screen to go back to. */
    back: () => {
      const goes = open.at(-1)?.canGoBack() ?? false
      if (goes) send(CommonActions.goBack())
      return goes
    },
    /** The screen on top, dialogs included; nothing until the first one shows. */
    current: () => open.at(-1)?.getCurrentRoute(),
    /** For `NavigationRoot` alone. */
    join: (container: Container) => {
      open = [...open, container]
      return () => void (open = open.filter((one) => one !== container))
    },
  }
}
