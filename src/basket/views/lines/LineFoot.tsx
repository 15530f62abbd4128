import type { ReactNode } from 'react'
import { View, type ViewStyle } from 'react-native'

/** The quantity on the left and the price on the right, with a line above. */
export const LineFoot = ({ children }: { children: ReactNode }) => <View style={foot}>{children}</View>

const foot: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'flex-end',
  justifyContent: 'space-between',
  marginHorizontal: 12,
  paddingVertical: 10,
  borderTopWidth: 2,
  borderTopColor: '#f7f7f7',
}
