import type { ReactNode } from 'react'
import { View } from 'react-native'

/** Keeps the place of a block that is still loading, about as high as it will be, so that what stands below stays there. */
export const Room = ({ height, children }: { height: number; children?: ReactNode }) => (
  <View style={{ height }}>{children}</View>
)
