import type { BrandKey } from '../../core/brand'
import type { ScreenProperties } from '../../core/config'
import { orElse } from '../../core/failures'
import { onCustomerChange } from '../../core/session'
import { osName } from '../../platform/os'
import { getBrand, getConfig, type BasketSettings } from '../config/getConfig'
import { queryCache, queryKeys } from '../session/queryCache'
import { initializeIntegrationManager } from '../shell/integrationManager'
import { goOnHoldingSummary } from '../services/fetchSummary'
import { followSession } from '../services/login'
import { basketStore } from '../store/basketStore'
import { configActionCreators } from '../store/config'
import { initializeLocaleService } from '../texts/getLocale'
import { classicBasket } from './classicBasket'
import { forgetCustomer } from './resetDomain'
import { serverDrivenBasket } from './serverDrivenBasket'

export type BasketProperties = { configs?: BasketSettings; deepLink?: ScreenProperties['deepLink'] }

export type OpenBasket = { brand: BrandKey; isServerDriven: boolean }

/**
 * Starts a basket for the shell's settings, which decide once which of the two it is. It shows when nothing of an
 * earlier one is left. Gives the function that ends it.
 */
export function openBasket(
  { configs = { env: 'development' }, deepLink }: BasketProperties,
  show: (basket: OpenBasket) => void,
) {
  const brand = getBrand(configs)
  const isSample = configs.env === 'development'
  const shell = initializeIntegrationManager(isSample ? 'development' : 'integrated', brand)
  initializeLocaleService(brand)
  const queryParams = deepLink?.queryParams ?? {}
  /** An empty basket forgets the configuration with all else that the cache keeps. */
  const keepConfig = () => queryCache().setQueryData(queryKeys.config, getConfig({ ...configs, queryParams }))
  keepConfig()

  const enableBFF = getConfig(configs).enableBFF ?? false
  /** Customers who try out what comes next are known by their e-mail. */
  const configure = (email?: string) =>
    basketStore.dispatch(
      configActionCreators.createFulfilledAction({ ...getConfig(configs, email), enableBFF }),
    )
  const configureForCustomer = async () => {
    const user = await orElse('getUserInfo', undefined, () => shell.getAppContext().getUserInfo())
    configure(user?.email)
  }
  forgetCustomer()
  goOnHoldingSummary()
  configure()

  const basket = enableBFF ? serverDrivenBasket(configureForCustomer) : classicBasket(configureForCustomer)
  const events = shell.getEventManager()
  const listeners = [
    ...(isSample ? [] : [followSession()]),
    events.addListener('reloadView', () => {
      keepConfig()
      basket.reload()
    }),
    events.addScreenDidAppearListener(configs.screen_id ?? '', ({ module_name }) => {
      if (module_name !== 'Basket') return
      clearTimeout(lateStart)
      keepConfig()
      basket.appear()
    }),
    onCustomerChange(() => {
      keepConfig()
      forgetCustomer()
      basket.changeCustomer()
    }),
  ]
  // Android's shell tells when the screen has appeared, and the classic basket loads then. On a busy phone that news
  // can come before anybody listens.
  const isTold = !enableBFF && !isSample && osName !== 'ios'
  const lateStart = isTold ? setTimeout(basket.start, 1000) : undefined
  if (!isTold) basket.start()
  show({ brand, isServerDriven: enableBFF })
  return () => {
    clearTimeout(lateStart)
    listeners.forEach((listener) => listener.remove())
  }
}
