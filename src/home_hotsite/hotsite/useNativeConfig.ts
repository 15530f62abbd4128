import { useLoad } from '../../core/loading'
import { callShell } from '../../core/shell'
import { osName } from '../../platform/os'

/** The shell's own settings for pages of the site, once it has told them. */
export function useNativeConfig() {
  const name = osName === 'ios' ? 'shell_hotsite_service' : 'shell-hotsite'
  const { state } = useLoad(name, async () => callShell('AppConfig', 'getConfigByName', name))
  return state.status === 'ready' ? state.data : undefined
}
