import { createContext, useContext, type ReactElement, type ReactNode } from 'react'
import { BlockBoundary, type BlockFallback } from '../failures'
import { Coverable } from '../shell'

type Shown = { navigation: { isFocused: () => boolean }; route: { name: string }; children: ReactElement }

/** Lays a screen out so that its `useBackKey` leaves the key to the screen over it. */
export const coverable = ({ navigation, route, children }: Shown) => (
  <Coverable isCovered={() => !navigation.isFocused()}>
    <Breakable name={route.name}>{children}</Breakable>
  </Coverable>
)

/** What shows in place of a screen that breaks: its header and the screens below stay. */
export const BrokenScreen = createContext<BlockFallback | undefined>(undefined)

function Breakable({ name, children }: { name: string; children: ReactNode }) {
  const fallback = useContext(BrokenScreen)
  if (!fallback) return children
  return (
    <BlockBoundary name={name} fallback={fallback}>
      {children}
    </BlockBoundary>
  )
}
