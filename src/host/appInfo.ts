import type { BrandKey } from '../core/brand'
import { osName } from '../platform/os'
import build from './buildSettings.json'

export type AppInfo = { bundleVersion: string; appVersion: string; appBuildNumber: string; brand: BrandKey }

declare global {
  /** The build's identity. */
  var appInfo: AppInfo
}

export function appInfoOf(brand: BrandKey): AppInfo {
  const { appVersion, appBuildNumber } = build
  const system = osName === 'android' ? 'droid' : osName
  return { bundleVersion: `${appVersion}-${appBuildNumber}-${system}`, appVersion, appBuildNumber, brand }
}
