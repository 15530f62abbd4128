import type { ReactNode } from 'react'
import { View } from 'react-native'
import { LoadingSpinner } from '../../brand_views'
import { Spacing } from '../../design_kit'

/** Keeps the place of a block that is still loading, about as high as it will be, so that what stands below stays there. */
export const Room = ({ height, children }: { height: number; children?: ReactNode }) => (
  <View style={{ height }}>{children}</View>
)

/** The same for a high block, which would be a white screen without a sign that something is coming. */
export const HighRoom = ({ height }: { height: number }) => (
  <Room height={height}>
    <Spacing marginTop="md">
      <LoadingSpinner />
    </Spacing>
  </Room>
)
