import type { ReactNode } from 'react'
import { View, type ViewStyle } from 'react-native'
import { raised } from '../../../platform/raised'
import { LoadingWrapper } from '../../theme/LoadingWrapper'

/** The delivery card at the top of a basket. It is pressable if there is something to choose. */
export function FreightCard({ onPress, children }: { onPress?: () => void; children: ReactNode }) {
  if (!onPress) return <View style={card}>{children}</View>
  return (
    <LoadingWrapper onPress={onPress} style={card}>
      {children}
    </LoadingWrapper>
  )
}

const card: ViewStyle = {
  ...raised(1),
  minHeight: 65,
  justifyContent: 'center',
  paddingTop: 8,
  paddingHorizontal: 12,
  paddingBottom: 10,
  marginBottom: 10,
  borderRadius: 4,
  backgroundColor: 'white',
  boxShadow: '0 1px 2px #0000001a',
}
