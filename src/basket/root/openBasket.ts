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
import { linkedDelivery } from './linkedDelivery'
import { forgetCustomer } from './resetDomain'
import { serverDrivenBasket } from './serverDrivenBasket'

export type BasketProperties = { configs?: BasketSettings; deepLink?: ScreenProperties['deepLink'] }

export type OpenBasket = { brand: BrandKey; isServerDriven: boolean }

/**
 * Starts the classic or the server-driven basket, as the shell's settings say, and calls `show` once the data of an
 * earlier basket is removed. Returns the clean-up function.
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
  const linked = linkedDelivery(queryParams.preferredFreightOptionId)
  /** Saved again before each reload, since an empty basket clears the whole cache. */
  const keepConfig = () =>
    queryCache().setQueryData(
      queryKeys.config,
      getConfig({ ...configs, queryParams, linkedDelivery: linked }),
    )
  keepConfig()

  const enableBFF = getConfig(configs).enableBFF ?? false
  /** Beta testers are recognised by their e-mail. */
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
      linked.changeCustomer()
      keepConfig()
      forgetCustomer()
      basket.changeCustomer()
    }),
  ]
  // When the shell reports that the screen has appeared, the classic basket loads on Android, and the server-driven one
  // refreshes an earlier session. On a busy phone that event can come before its listener exists, so a timer is the
  // fallback.
  const startsAtOnce = enableBFF || isSample || osName === 'ios'
  const loadsOnAppearance = !isSample && (enableBFF || osName !== 'ios')
  const lateStart = loadsOnAppearance ? setTimeout(basket.appear, 1000) : undefined
  if (startsAtOnce) basket.start()
  show({ brand, isServerDriven: enableBFF })
  return () => {
    clearTimeout(lateStart)
    listeners.forEach((listener) => listener.remove())
  }
}
