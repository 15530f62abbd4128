import type { BrandKey } from '../../core/brand'
import type { BrandConstants, Switches } from './BasketConfig'

const revisions = {
  SUMMARY_FROM_CART: 8,
  GET_FREIGHT_FROM_CART_AND_ZIPCODE: 2,
  GET_FREIGHT_WITH_PROMOTION: 5,
  STORES_BY_ZIPCODE: 1,
}

const hostOf = (name: string) => `https://carrinho.${name}.example`
const addressesOf = (name: string) => ({
  quelvo: `${hostOf(name)}/api/v2/quelvo`,
  cart: `${hostOf(name)}/api/v3/cart`,
  savedProduct: `https://favoritos.${name}.example`,
  tessik: `https://publicacoes.${name}.example`,
  customer: `${hostOf(name)}/api/v6/customer`,
  paymentBFF: `${hostOf(name)}/api/v1/bff-checkout`,
  storeApiUrl: `${hostOf(name)}/api/v1/store`,
  summaryUrl: `${hostOf(name)}/api/v1/summary`,
  vorla: { freightVisualization: 'https://eventos.ovrana.example/event/freight/visualization' },
})
const linksOf = (brand: BrandKey, name: string) => ({
  thankYouDeepLink: `${brand}://webview/${hostOf(name)}/current-checkout`,
  termsDeepLink: `${brand}://webview/https://www.ovrana.example/contrato-compra-e-venda`,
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

/** What the build fixes for each brand, with the switches that hold in every environment. */
export const brandConstants: Record<BrandKey, BrandConstants & Switches> = {
  ovra: {
    ...common,
    brand: 'ovra',
    brandName: 'Ovrana',
    brandCard: 'CARTAO_OVRA_MASTERCARD',
    api: {
      ...addressesOf('ovrana'),
      prime: `${hostOf('ovrana')}/api/v3/customer-prime`,
      cep: `${hostOf('ovrana')}/api/v2/cep`,
    },
    quelvoQueriesRevisions: { ...revisions, GET_FREIGHT_FROM_CART_AND_ZIPCODE: 4 },
    ...linksOf('ovra', 'ovrana'),
    thankYouDeepLink:
      `ovra://webview/${hostOf('ovrana')}/current-checkout/` +
      '?orderId=${orderId}&utm_source=${utm_source}&utm_medium=app#/purchase?oneClick=false',
    ovraPlusSubscriptionPage: `${hostOf('ovrana')}/simple-basket/prime`,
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
    api: addressesOf('tekamar'),
    quelvoQueriesRevisions: revisions,
    ...linksOf('teka', 'tekamar'),
    enablePresale: true,
    enablePickUpInStoreBanner: true,
  },
  pilo: {
    ...common,
    brand: 'pilo',
    brandName: 'Pilostra',
    brandCard: 'CARTAO_PILO_VISA',
    api: { ...addressesOf('pilostra'), cart: 'https://api.pilostra.example/v3/cart' },
    quelvoQueriesRevisions: { ...revisions, STORES_BY_ZIPCODE: 2 },
    ...linksOf('pilo', 'pilostra'),
  },
  vrun: {
    ...common,
    brand: 'vrun',
    brandName: 'vrunela',
    brandCard: 'CARTAO_VRUN_VISA',
    api: addressesOf('vrunela'),
    quelvoQueriesRevisions: revisions,
    ...linksOf('vrun', 'vrunela'),
  },
}
