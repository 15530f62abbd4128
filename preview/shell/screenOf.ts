import type { BrandKey } from '../../src/core/brand'

export type ScreenRequest = { screen: string; props?: Record<string, unknown> }

/** The first part of a deep link's path, and the screen that the shell opens for it. */
const screens: Record<string, (rest: string, search: string) => ScreenRequest> = {
  home: () => ({ screen: 'Home' }),
  produto: (id) => ({ screen: 'ProductPage', props: { id } }),
  cart: () => ({ screen: 'Basket' }),
  menu: () => ({ screen: 'Menu' }),
  inbox: () => ({ screen: 'Inbox' }),
  favorites: () => ({ screen: 'Wishlist' }),
  orders: (orderId) => ({ screen: 'MyAccount', props: orderId ? { orderId } : {} }),
  account: () => ({ screen: 'MyAccount' }),
  finance: () => ({ screen: 'Finance' }),
  dorer: () => ({ screen: 'Dorer' }),
  'product-list': (_rest, search) => ({
    screen: 'ProductList',
    props: { productIds: new URLSearchParams(search).get('productIds') ?? undefined },
  }),
  navigation: (path, search) => ({
    screen: 'Hotsite',
    props: { slugURL: `/${path.replace(/^\/+/, '')}${search && `?${search}`}` },
  }),
}
const brandScreens: Partial<Record<BrandKey, typeof screens>> = {
  ovra: {
    kelm: () => ({ screen: 'KELMOffers' }),
    'kelm-offer': (offerId) => ({ screen: 'KELMOffer', props: { offerId } }),
    'kelm-store': () => ({ screen: 'KELMStore' }),
    mercado: () => ({ screen: 'FennuMarket' }),
  },
  teka: { explore: () => ({ screen: 'ExploreTeka' }) },
}

/** The screen that a deep link of the brand opens; none when it leads out of the app. */
export function screenOf(link: string, brand: BrandKey): ScreenRequest | undefined {
  const [scheme, address = ''] = link.split(/:\/\/(.*)/s)
  if (scheme !== brand) return undefined
  const [path = '', query = ''] = address.split(/\?(.*)/s)
  const [first = '', rest = ''] = path.split(/\/(.*)/s)
  const queryParams = Object.fromEntries(new URLSearchParams(query))
  const request = { ...screens, ...brandScreens[brand] }[first]?.(rest, query)
  return (
    request && { ...request, props: { ...request.props, deepLink: { path, url: link, query, queryParams } } }
  )
}
