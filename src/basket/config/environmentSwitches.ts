import { brandKeys, type BrandKey } from '../../core/brand'
import type { BasketConfig, Switch } from './BasketConfig'

type Environment = 'development' | 'staging' | 'production'
const environments: readonly Environment[] = ['development', 'staging', 'production']

/**
 * A group of letters for each of ovra, teka, pilo and vrun: the values in development, staging and production. "y" is
 * on, "n" is off, and "-" leaves the switch to the brand's constants.
 */
const switches: Partial<Record<Switch, string>> = {
  enableAddressSelection: 'yyy yyy yyy yyy',
  enableBFF: 'yyy yny ynn nnn',
  enableWalletButton: 'yyy ynn ynn ynn',
  enableCoupon: 'yyy nnn ynn nnn',
  enablePayment: 'nyn nnn nnn nnn',
  enablePresale: 'yy- yy- yy- yn-',
  enableSoldAndDeliveredBy: 'nnn nnn nnn nnn',
  enableSamedayHourMessage: 'nyn --n --n --n',
  enableFreightDiscount: 'ynn ynn ynn ynn',
  isThanksPage: 'n-- n-- n-- n--',
  enableOvraPrimeModal: 'nnn --- --- ---',
  enableKelmPrimeFreight: 'yyn yyn yyn yyn',
  enableProductDiff: 'y-n y-n y-n y-n',
  enableGiftProduct: 'y-- y-- y-- y--',
  enableCouponPromotion: 'nyn nnn nnn nnn',
  enableAddNewAddressButton: 'yyy nnn ynn nnn',
  enableMinimumCart: 'yyy nyn yyy yyy',
  enableShipFromStore: 'ynn yny ynn ynn',
  enableShipFromStoreToday: 'ynn yny nnn nnn',
  enablePersistentFreight: 'y-n --- --- ---',
  enableStoreDeepLink: 'y-n --- --- ---',
  enableUserLocation: 'yyy yyy yyy yyy',
  enablePickUpInStoreBanner: '--y --n --n --n',
  enableNewFreightMessage: '--y --- --- ---',
  enableNewTextFreightMessage: '--y --y --y --y',
  enableOvraPlus: '--n --- --- ---',
}

/** The switches that an environment sets for a brand. An unknown environment counts as development. */
export function switchesOf(given: string | undefined, brand: BrandKey): BasketConfig {
  const env = environments.find((one) => one === given) ?? 'development'
  const place = environments.indexOf(env)
  const set = Object.entries(switches).flatMap(([name, table]) => {
    const value = table.split(' ')[brandKeys.indexOf(brand)]?.[place]
    return value === '-' ? [] : [[name, value === 'y']]
  })
  return { ...(Object.fromEntries(set) as BasketConfig), env }
}
