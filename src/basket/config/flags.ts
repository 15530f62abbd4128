import type { BasketConfig, Switch } from './BasketConfig'

/** Selects a switch of the open basket's configuration; off if it isn't set. */
const flag =
  (name: Switch) =>
  ({ config }: { config: BasketConfig }) =>
    config[name] ?? false

export const isBffEnable = flag('enableBFF')
export const isPaymentEnable = flag('enablePayment')
export const isWalletEnable = flag('enableWalletButton')
export const isSoldAndDeliveredByEnable = flag('enableSoldAndDeliveredBy')
export const isProgressiveDiscountEnable = flag('enableProgressiveDiscount')
export const allowKelmPrimeFreight = flag('enableKelmPrimeFreight')
export const isFreightDiscountEnabled = flag('enableFreightDiscount')
export const isOvraPrimeModalEnabled = flag('enableOvraPrimeModal')
export const isProductDiffEnabled = flag('enableProductDiff')
export const isGiftProductEnabled = flag('enableGiftProduct')
export const isCouponPromotionEnabled = flag('enableCouponPromotion')
export const isMinimumCartEnabled = flag('enableMinimumCart')
export const isMinimumCartEnable = isMinimumCartEnabled
export const isShipFromStoreEnabled = flag('enableShipFromStore')
export const isPersistentFreightEnabled = flag('enablePersistentFreight')
export const isStoreDeepLinkEnabled = flag('enableStoreDeepLink')
