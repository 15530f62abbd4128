import { osName } from '../../platform/os'
import { useLoad } from '../loading'
import { callShell } from '../shell'

/** What the shell calls its settings of a feature, on Android and on iOS. */
const names = {
  home: ['shell-native-home', 'shell_home_service'],
  hotsite: ['shell-hotsite', 'shell_hotsite_service'],
  explore: ['shell-native-explore', 'shell_explore_service'],
  favorites: ['shell-native-favorites', 'shell_wishlist_service'],
  kelm: ['shell-native-kelm', 'shell_kelm_offers_service'],
} as const
type Feature = keyof typeof names
export const nativeConfigName = (feature: Feature) => names[feature][osName === 'ios' ? 1 : 0]

/** What the shell itself has set for a feature. */
export const getNativeConfig = async (feature: Feature) =>
  callShell('AppConfig', 'getConfigByName', nativeConfigName(feature))

/** The same as state: undefined until the shell has answered. */
export function useNativeConfig(feature: Feature) {
  const { state } = useLoad(feature, () => getNativeConfig(feature))
  return state.status === 'ready' ? state.data : undefined
}
