import { BrandManager, brandKeys, type BrandKey } from '../../core/brand'
import type { ScreenConfigs } from '../../core/config'
import type { BasketConfig } from './BasketConfig'
import { brandConstants } from './brandConstants'
import { switchesOf } from './environmentSwitches'
import { overlay } from './overlay'

export type BasketSettings = Partial<ScreenConfigs>

/** The settings' brand, else the one that the app was built for. */
export const getBrand = (settings: BasketSettings = {}): BrandKey => settings.brand || BrandManager.brand

/** Whether the customer is on the shell's list of beta testers. */
export const isUserInTheAllowedCustomer = (settings: BasketSettings = {}, email = '') =>
  email !== '' &&
  String(settings.allowed_customers ?? '')
    .split(',')
    .includes(email)

/** The basket's configuration. The shell's settings override the built-in ones, but not for beta testers. */
export function getConfig(settings: BasketSettings = {}, email?: string): BasketConfig {
  const allowed = isUserInTheAllowedCustomer(settings, email)
  const brand = brandKeys.find((key) => key === getBrand(settings))
  const env = allowed ? 'staging' : settings.env
  const builtIn = brand ? overlay(brandConstants[brand], switchesOf(env, brand)) : {}
  const given = overridesOf(settings)
  return allowed ? overlay(given, builtIn) : overlay(builtIn, given)
}

/** Brand and environment only select the built-in values. Back-end addresses may also be given outside `api`. */
function overridesOf({ quelvo, cart, savedProduct, tessik, ...settings }: BasketSettings) {
  const api = settings.api ?? { quelvo, cart, savedProduct, tessik }
  const chosen = { brand: undefined, brand_name: undefined, brandCard: undefined, env: undefined }
  return { ...settings, api, ...chosen } as BasketConfig
}
