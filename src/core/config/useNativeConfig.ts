import { osName } from '../../platform/os'
import { useLoad } from '../loading'
import { callShell } from '../shell'

/** What the shell calls its settings of a feature, on Android and on iOS. */
const names = {
  home: ['shell-native-home', 'shell_home_service'],
  hotsite: ['shell-hotsite', 'shell_hotsite_service'],
} as const

/** The shell's own settings of a feature, once it has told them. */
export function useNativeConfig(feature: keyof typeof names) {
  const name = names[feature][osName === 'ios' ? 1 : 0]
  const { state } = useLoad(name, async () => callShell('AppConfig', 'getConfigByName', name))
  return state.status === 'ready' ? state.data : undefined
}
