import type { ReactElement } from 'react'
import { Coverable } from '../shell'

type Shown = { navigation: { isFocused: () => boolean }; children: ReactElement }

/** Lays a screen out so that its `useBackKey` leaves the key to the screen over it. */
export const coverable = ({ navigation, children }: Shown) => (
  <Coverable isCovered={() => !navigation.isFocused()}>{children}</Coverable>
)
