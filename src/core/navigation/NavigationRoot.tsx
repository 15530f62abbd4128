import { BaseNavigationContainer, DefaultTheme, LinkingContext } from '@react-navigation/native'
import type { NavigationState } from '@react-navigation/native'
import { useEffect, useEffectEvent, useLayoutEffect, useRef, type ReactNode } from 'react'
import { systemFont } from '../../platform/systemFont'
import { EventManager, useBackKey, useIsCovered } from '../shell'
import type { Container, Navigation } from './createNavigation'

/** Holds a feature's stack or tabs. The library's own container would take the back key from the screens over it. */
export function NavigationRoot({ navigation, onChange, children }: RootProps) {
  const container = useRef<Container>(null)
  useLayoutEffect(() => navigation.join(container.current!), [navigation])
  return (
    <LinkingContext value={noLinks}>
      <BackKey navigation={navigation} />
      <BaseNavigationContainer
        ref={container}
        theme={theme}
        onStateChange={(state) => state && onChange?.(state)}
        onUnhandledAction={ignore}
      >
        {children}
      </BaseNavigationContainer>
    </LinkingContext>
  )
}
type RootProps = {
  navigation: Navigation
  /** Called after every move; `index` is the chosen tab. */
  onChange?: (state: NavigationState) => void
  children: ReactNode
}

/** Registered before the screens, whose own handlers of the back key are therefore asked first. */
function BackKey({ navigation }: { navigation: Navigation }) {
  const isCovered = useIsCovered()
  useBackKey(navigation.leave)
  const goBack = useEffectEvent(() => {
    if (!isCovered()) navigation.leave()
  })
  // An iPhone has no back key: the back button in the shell's bar sends this event instead.
  useEffect(() => {
    const listening = EventManager.addListener('goBack', () => goBack())
    return () => listening.remove()
  }, [])
  return null
}

const noLinks = { options: { enabled: false, prefixes: [] } }
const font = <Weight extends string>(fontWeight: Weight) => ({ fontFamily: systemFont, fontWeight })
const theme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, background: '#fff' },
  fonts: { regular: font('400'), medium: font('500'), bold: font('600'), heavy: font('700') } as const,
}
const ignore = () => undefined
