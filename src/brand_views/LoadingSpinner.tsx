import { View, type ViewStyle } from 'react-native'
import { BrandManager } from '../core/brand'
import { Loading } from '../design_kit'

/** The brand's busy indicator, in the middle of the space given to it. */
export function LoadingSpinner({ color, size = 'large' }: LoadingSpinnerProps) {
  const { secondary, loading } = BrandManager.colors
  return (
    <View style={fill}>
      <Loading
        size={size === 'large' ? 'lg' : 'sm'}
        color={color === 'secondary' ? secondary : color || loading}
      />
    </View>
  )
}
type LoadingSpinnerProps = { color?: string; size?: 'large' | 'small' }

const fill: ViewStyle = { flex: 1, alignItems: 'center', justifyContent: 'center' }
