import { ActivityIndicator, View } from 'react-native'
import { useTheme, type DesignTheme } from '../theme/theme'

/** The busy indicator of the kit and of all features. Screen readers hear that something is loading. */
export function Loading({ size, color: given, theme }: LoadingProps) {
  const { color, brand } = useTheme(theme)
  return (
    <View style={{ borderRadius: 100 }}>
      <ActivityIndicator
        accessible
        accessibilityRole="progressbar"
        accessibilityLabel="Carregando"
        size={size === 'lg' ? 'large' : 'small'}
        color={given ?? color.loading[brand]}
      />
    </View>
  )
}
type LoadingProps = { size?: string; color?: string; variant?: string; theme?: DesignTheme }
