import { ActivityIndicator, type ViewStyle } from 'react-native'
import { BrandManager } from '../core/brand'

/** The brand's busy indicator, in the middle of the space given to it. */
export function LoadingSpinner({ color, size = 'large' }: LoadingSpinnerProps) {
  const { secondary, loading } = BrandManager.colors
  return (
    <ActivityIndicator
      size={size}
      color={color === 'secondary' ? secondary : color || loading}
      style={fill}
    />
  )
}
type LoadingSpinnerProps = { color?: string; size?: 'large' | 'small' }

const fill: ViewStyle = { flex: 1 }
