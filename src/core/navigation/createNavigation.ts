import { CommonActions, StackActions } from '@react-navigation/native'
import type { NavigationAction, NavigationContainerRef, ParamListBase } from '@react-navigation/native'
import { NativeBridge } from '../shell'

export type Container = NavigationContainerRef<ParamListBase>
export type Navigation = { leave: () => void; join: (container: Container) => () => void }

/** Moves between a feature's screens, for code outside of them. Does nothing while the feature isn't open. */
export function createNavigation<Name extends string>() {
  /** The feature may be open several times: moves go to the newest. */
  let open: Container[] = []
  const whenReady = (move: (container: Container) => void) => {
    const newest = open.at(-1)
    if (newest?.isReady()) move(newest)
    else newest?.addListener('ready', () => move(newest))
  }
  const send = (action: NavigationAction) => whenReady((container) => container.dispatch(action))
  /**
   * A double tap may come before the new screen covers the button, so a screen that is in front already isn't opened
   * again.
   */
  const show = (how: 'push' | 'replace', name: Name, params: object = {}) =>
    whenReady((container) => {
      if (!isInFront(container, name, params)) container.dispatch(StackActions[how](name, { ...params }))
    })
  /** Tells whether there was a screen to go back to. */
  function back() {
    const goes = open.at(-1)?.canGoBack() ?? false
    if (goes) send(CommonActions.goBack())
    return goes
  }
  return {
    /** Returns to the screen where the stack holds it, else opens it. New parameters join those that it has. */
    navigate: (name: Name, params?: object) =>
      send(CommonActions.navigate(name, { ...params }, { pop: true, merge: true })),
    push: (name: Name, params?: object) => show('push', name, params),
    /** Puts the screen in the place of the one on top. */
    replace: (name: Name, params?: object) => show('replace', name, params),
    /** Leaves this screen as the only one. */
    reset: (name: Name, params?: object) =>
      send(CommonActions.reset({ routes: [{ name, params: { ...params } }] })),
    back,
    /** Goes back, or out of the feature where no screen lies below. */
    leave: () => {
      if (!back()) NativeBridge.Navigation.closeShellContainer()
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

function isInFront(container: Container, name: string, params: object) {
  const shown = container.getCurrentRoute()
  return shown?.name === name && JSON.stringify(shown.params ?? {}) === JSON.stringify(params)
}
