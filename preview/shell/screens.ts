import { accountSettings } from '../../backends/account/settings'
import { products } from '../../backends/catalogue/products'
import { firstStoreOffer } from '../../backends/store_offers/storeOffers'
import type { BrandKey } from '../../src/core/brand'
import type { ScreenProperties } from '../../src/core/config'
import { address, decodeText } from '../../src/platform/address'
import { basketSettings } from './basketSettings'
import { exploreSettings } from './exploreSettings'
import { homeSettings } from './homeSettings'
import { hotsiteSettings } from './hotsiteSettings'
import { productEndpoints } from './productEndpoints'
import { storeOfferSettings } from './storeOfferSettings'
import { toyGift } from './toyGift'
import { wishlistSettings } from './wishlistSettings'

type Properties = Record<string, unknown>
/** Makes a screen's properties from a deep link: from the rest of its path, and from its query. */
type Handover = (rest: string, query: string) => Properties
type Screen = {
  /** The deep links that open the screen, by the first part of their path. */
  links?: Record<string, Handover>
  /** The link that is used when it is opened by name, for a screen that would show nothing without one. */
  firstVisit?: () => string
  /** The title in the shell's bar. Screens with a header of their own have none. */
  title?: string | ((properties: ScreenProperties) => string)
  /** Its settings beyond those that every screen gets. */
  settings?: (backEnds: string, brand: BrandKey) => Properties
  /** Whether it gets the customer's credentials. */
  knowsCustomer?: boolean
  /** The brands whose apps have it: all of them, unless it names some. */
  brands?: BrandKey[]
  /** Exists only as a name, and shows nothing. */
  isEmpty?: boolean
}

const nothing = () => ({})
/** The title in the link, or else the page's own. */
const titleOfPage = ({ deepLink, slug }: ScreenProperties) =>
  deepLink?.queryParams?.title ?? (slug as { seo: { h1: string } } | undefined)?.seo.h1 ?? ''
const idsOfFirst = (count: number) => products.slice(0, count).map(({ id }) => id)

/** The screens that the shell opens by name, and all that it knows of each. */
export const screens: Record<string, Screen> = {
  Home: { links: { home: nothing }, settings: homeSettings },
  Hotsite: {
    links: {
      navigation: (path, query) => ({ slugURL: `/${path.replace(/^\/+/, '')}${query && `?${query}`}` }),
    },
    firstVisit: () => 'navigation/hotsite/semana-da-casa',
    title: titleOfPage,
    settings: hotsiteSettings,
  },
  Menu: { links: { menu: nothing }, title: 'Departamentos' },
  ProductList: {
    links: {
      'product-list': (_rest, query) => ({
        productIds: new URLSearchParams(query).get('productIds') ?? undefined,
      }),
    },
    firstVisit: () => `product-list?title=Mais%20vendidos&productIds=${idsOfFirst(12).join()}`,
    title: titleOfPage,
  },
  Search: { isEmpty: true },
  Dorer: { links: { dorer: nothing }, settings: () => ({ conditions_url: 'hotsite/dorer-termos' }) },
  Wishlist: {
    links: { favorites: nothing },
    title: 'Favoritos',
    settings: wishlistSettings,
    knowsCustomer: true,
  },
  ProductPage: {
    links: { produto: (id) => ({ id }), product: (id) => ({ id }) },
    firstVisit: () => `produto/${idsOfFirst(1).join()}`,
    settings: (backEnds) => ({
      endpoints: productEndpoints(backEnds),
      gift: toyGift(backEnds),
      // The id of the delivery option for products that a store ships.
      feature: { sfsFreightName: 'EXPRESS' },
    }),
  },
  Finance: {
    links: { finance: nothing },
    title: 'Cartão',
    settings: () => ({
      finance_tab1_url: '/hotsite/cartao',
      finance_tab2_url: '/hotsite/cartao-vantagens',
      finance_tab3_url: '/hotsite/cartao-ofertas',
    }),
  },
  MyAccount: {
    links: { account: nothing, orders: nothing, vouchers: () => ({ showVoucher: true }) },
    title: 'Minha conta',
    settings: accountSettings,
  },
  Basket: { links: { cart: nothing }, settings: basketSettings },
  Inbox: { links: { inbox: nothing }, title: 'Notificações' },

  KELMOffers: {
    links: { kelm: nothing },
    title: 'Ofertas nas lojas',
    settings: storeOfferSettings,
    brands: ['ovra'],
  },
  KELMOffer: {
    links: { 'kelm-offer': (code) => ({ offerId: decodeText(code) }) },
    firstVisit: () => address`kelm-offer/${firstStoreOffer()}`,
    title: 'Oferta na loja',
    brands: ['ovra'],
  },
  KELMStore: {
    links: { 'kelm-store': nothing },
    title: 'pegue ou receba hoje',
    brands: ['ovra'],
  },
  FennuMarket: { links: { mercado: nothing }, knowsCustomer: true, brands: ['ovra'] },
  FennuMarketWebView: { knowsCustomer: true, brands: ['ovra'] },
  ExploreTeka: {
    links: { explore: nothing },
    settings: exploreSettings,
    knowsCustomer: true,
    brands: ['teka'],
  },
}

/** The names of the screens in a brand's app. */
export const screenNames = (brand: BrandKey) =>
  Object.keys(screens).filter((name) => screens[name]?.brands?.includes(brand) ?? true)
