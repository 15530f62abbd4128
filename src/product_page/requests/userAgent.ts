import { osName } from '../../platform/os'
import type { ProductConfiguration } from '../config/productConfiguration'

export type App = Pick<ProductConfiguration, 'brandNick' | 'appVersion' | 'appBuildNumber'>

export const formatUserAgent = ({ brandNick, appVersion, appBuildNumber }: App) =>
  [brandNick, osName, appVersion, appBuildNumber].join('-')
