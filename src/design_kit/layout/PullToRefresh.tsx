import type { RefreshControlProps } from 'react-native'
import { PullToRefresh as Pull } from '../../platform/PullToRefresh'
import { useTheme } from '../theme/theme'

/** Reloads when its scrolling area is pulled down at the top: `<ScrollView refreshControl={<PullToRefresh … />}>`. */
export function PullToRefresh(props: RefreshControlProps) {
  const { color, brand } = useTheme()
  return <Pull colors={[color.loading[brand]]} tintColor={color.loading[brand]} {...props} />
}
