import { hostOf, type BrandKey } from '../../core/brand'
import type { BrandConstants, Switches } from './BasketConfig'

const revisions = {
  SUMMARY_FROM_CART: 8,
  GET_FREIGHT_FROM_CART_AND_ZIPCODE: 2,
  GET_FREIGHT_WITH_PROMOTION: 5,
  STORES_BY_ZIPCODE: 1,
}

const siteOf = (brand: BrandKey) => hostOf('basketSite', brand)
const addressesOf = (brand: BrandKey) => ({
  quelvo: `${siteOf(brand)}/api/v2/quelvo`,
  cart: `${siteOf(brand)}/api/v3/cart`,
  savedProduct: hostOf('basketWishlist', brand),
  tessik: hostOf('basketPublications', brand),
  customer: `${siteOf(brand)}/api/v6/customer`,
  paymentBFF: `${siteOf(brand)}/api/v1/bff-checkout`,
  storeApiUrl: `${siteOf(brand)}/api/v1/store`,
  summaryUrl: `${siteOf(brand)}/api/v1/summary`,
  vorla: { freightVisualization: `${hostOf('basketEvents')}/event/freight/visualization` },
})
/** Opens the checkout's web page. */
export const checkoutLink = (brand: BrandKey) => `${brand}://webview/${siteOf(brand)}/current-checkout`
const linksOf = (brand: BrandKey) => ({
  thankYouDeepLink: checkoutLink(brand),
  termsDeepLink: `${brand}://webview/${hostOf('groupSite')}/contrato-compra-e-venda`,
  storePageDeepLink: brand + '://kelm-store?storeId=${storeId}&sellerId=${sellerId}',
})

const common = {
  timeoutToEnableBuyButton: 2000,
  maxAddressesInCarousel: 4,
  maxQueryRetries: 2,
  thanksPage: { orderId: '1000000001', cartIdentityId: 'carrinho-1', checkoutIdentityId: 'compra-1' },
  enablePresale: false,
  enableProgressiveDiscount: true,
  enablePickUpInStoreBanner: false,
  enableSamedayHourMessage: false,
  enableFreightDiscount: false,
  isThanksPage: false,
  enableProductDiff: false,
  enableGiftProduct: false,
  enableCouponPromotion: false,
  enableNewTextFreightMessage: true,
  enableBypassCartContext: false,
}

/** The built-in settings of each brand, with the switches that are the same in all environments. */
export const brandConstants: Record<BrandKey, BrandConstants & Switches> = {
  ovra: {
    ...common,
    brand: 'ovra',
    brandName: 'Ovrana',
    brandCard: 'CARTAO_OVRA_MASTERCARD',
    api: {
      ...addressesOf('ovra'),
      prime: `${siteOf('ovra')}/api/v3/customer-prime`,
      cep: `${siteOf('ovra')}/api/v2/cep`,
    },
    quelvoQueriesRevisions: { ...revisions, GET_FREIGHT_FROM_CART_AND_ZIPCODE: 4 },
    ...linksOf('ovra'),
    thankYouDeepLink:
      checkoutLink('ovra') +
      '/?orderId=${orderId}&utm_source=${utm_source}&utm_medium=app#/purchase?oneClick=false',
    ovraPlusSubscriptionPage: `${siteOf('ovra')}/simple-basket/prime`,
    storeListPageDeepLink: 'ovra://kelm-store',
    defaultStorePageDeepLink: 'ovra://navigation/lojista/lojas-ovrana',
    enablePresale: true,
    enablePickUpInStoreBanner: true,
    enableSamedayHourMessage: true,
    enableOvraPrimeModal: false,
    enableNewFreightMessage: true,
    enableCouponPromotion: true,
    enableShipFromStore: true,
    enableShipFromStoreToday: true,
    enableOvraPlus: true,
  },
  teka: {
    ...common,
    brand: 'teka',
    brandName: 'Tekamar',
    brandCard: 'CARTAO_TEKA_VISA',
    api: addressesOf('teka'),
    quelvoQueriesRevisions: revisions,
    ...linksOf('teka'),
    enablePresale: true,
    enablePickUpInStoreBanner: true,
  },
  pilo: {
    ...common,
    brand: 'pilo',
    brandName: 'Pilostra',
    brandCard: 'CARTAO_PILO_VISA',
    api: { ...addressesOf('pilo'), cart: `${hostOf('piloCart')}/v3/cart` },
    quelvoQueriesRevisions: { ...revisions, STORES_BY_ZIPCODE: 2 },
    ...linksOf('pilo'),
  },
  vrun: {
    ...common,
    brand: 'vrun',
    brandName: 'vrunela',
    brandCard: 'CARTAO_VRUN_VISA',
    api: addressesOf('vrun'),
    quelvoQueriesRevisions: revisions,
    ...linksOf('vrun'),
  },
}
