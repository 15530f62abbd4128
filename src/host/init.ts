import { AppRegistry } from 'react-native'
import { AnimatedText, ScalableText, Text } from '../brand_views'
import { contentBlocks } from '../content_blocks'
import { setBlocks, setPublishedTypes } from '../content_engine'
import { BrandManager, type BrandPlugin } from '../core/brand'
import { createBugsnag } from '../core/crash'
import { savedByVisitor } from '../core/favourites'
import { followCustomer, onCustomerChange } from '../core/session'
import { callShell } from '../core/shell'
import { osName } from '../platform/os'
import { claimLastStore } from '../store_offers'
import type { AppInfo } from './appInfo'
import { BrandScreenHost } from './BrandScreenHost'
import { setBrandScreens } from './brandScreens'
import build from './buildSettings.json'
import { publishedTypes } from './publishedTypes'

type InitOptions = {
  brand: string
  appInfo: AppInfo
  brandModulesConfigs: BrandPlugin[]
  brandPlugins: BrandPlugin[]
}

/** Sets the brand and the process-wide names up, tells the shell the bundle's version, and registers the brand's screens. */
export function init({ brand, appInfo, brandModulesConfigs, brandPlugins }: InitOptions) {
  const bundleVersion = appInfo?.bundleVersion
  if (!brand || !bundleVersion) {
    throw new Error(`AppInit: Config inválida. brand=${brand} | bundleVersion=${bundleVersion}.`)
  }
  BrandManager.init(brand, { brandPlugins, isIos: osName === 'ios' })
  Object.assign(globalThis, { BrandManager, AnimatedText, ScalableText, Text })
  globalThis.bugsnag = createBugsnag(build.crashReports, BrandManager.brand, bundleVersion)
  globalThis.appInfo = appInfo
  globalThis.httpClientConfigs = { ...appInfo, platform: osName, brand: BrandManager.brand }
  callShell('ShellEventManager', 'setBundleInfo', { bundleVersion })
  void followCustomer()
  // Even while the screens concerned are closed.
  onCustomerChange((customerId) => {
    savedByVisitor.claim(customerId)
    claimLastStore(customerId)
  })
  setBlocks(contentBlocks)
  setPublishedTypes(publishedTypes)
  setBrandScreens(brandModulesConfigs)
  for (const { name } of brandModulesConfigs) AppRegistry.registerComponent(name, () => BrandScreenHost)
}
