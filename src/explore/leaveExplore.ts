import { BrandManager } from '../core/brand'
import { openDeeplink } from '../core/links'
import { NativeBridge } from '../core/shell'
import { osName } from '../platform/os'

/** Closes the feed's screen; on iOS once the dialog over it is gone. */
export function leaveExplore() {
  if (osName === 'ios') setTimeout(() => void openDeeplink(`${BrandManager.brand}://dismiss`), 500)
  else NativeBridge.Navigation.closeShellContainer()
}
