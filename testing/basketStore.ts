import type { PersonKey } from '../backends/people'
import { basketSettings } from '../preview/shell/basketSettings'
import { getConfig } from '../src/basket/config/getConfig'
import { basketStore } from '../src/basket/store/basketStore'
import { configActionCreators } from '../src/basket/store/config'
import { createResetDomainDataAction } from '../src/basket/store/domainEntry'
import { createResetSelectedAddressAction } from '../src/basket/store/freight'
import type { BrandKey } from '../src/core/brand'
import { startPhone, world } from './phone'

type Options = { customer?: PersonKey; brand?: BrandKey; settings?: object }

/** A phone with the store of the classic basket, before cart and place are loaded, for tests of its services. */
export function openBasketStore({ customer, brand = 'pilo', settings }: Options = {}) {
  const phone = startPhone({ customer, brand })
  phone.shell.location = null
  const config = getConfig({ brand, ...basketSettings(world, brand), enableBFF: false, ...settings })
  basketStore.dispatch(createResetSelectedAddressAction())
  basketStore.dispatch(createResetDomainDataAction())
  basketStore.dispatch(configActionCreators.createFulfilledAction(config))
  return phone
}
