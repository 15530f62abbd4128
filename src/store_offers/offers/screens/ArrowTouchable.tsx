/*
 * Draws any content as a pressable row with an arrow and a separator; the content takes the width
 * that the arrow leaves, which keeps the arrow at the right edge.
 */
import type { ReactNode } from 'react'
import { View, type ViewStyle } from 'react-native'
import { Separator, Svg, Touchable } from '../../../design_kit'

/** A row that leads on, with a line under it. */
export const ArrowTouchable = ({ onPress, children }: { onPress: () => void; children: ReactNode }) => (
  <>
    <Touchable onPress={onPress} style={row}>
      <View style={{ flex: 1 }}>{children}</View>
      <Svg image="icon-right-arrow" width={12} height={12} fill="black" />
    </Touchable>
    <Separator spacing={null} />
  </>
)

const row: ViewStyle = { flexDirection: 'row', alignItems: 'center', paddingVertical: 14 }
