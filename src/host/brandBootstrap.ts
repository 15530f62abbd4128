import { AppRegistry } from 'react-native'
import { appInfoOf } from './appInfo'
import type { BrandSetup } from './BrandSetup'
import { init } from './init'
import { ScreenHost } from './ScreenHost'
import { screenNames } from './screenRoot'

/** Start-up: what runs when the shell loads the bundle. */
export function brandBootstrap({ key, modules, plugins, assets }: BrandSetup) {
  globalThis.assets = assets
  for (const name of screenNames) AppRegistry.registerComponent(name, () => ScreenHost)
  init({ brand: key, appInfo: appInfoOf(key), brandModulesConfigs: modules, brandPlugins: plugins })
}
