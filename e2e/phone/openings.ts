import type { PersonKey } from '../../backends/people'
import type { BrandKey } from '../../src/core/brand/brands'
import type { SystemName } from '../../testing/systemModules'

export type Opening = {
  /** The screen's name, where it is opened more than once. */
  screen?: string
  /** The only brand that has this page. */
  brand?: BrandKey
  customer?: PersonKey
  props?: object
  shows: string
  /** How many modules may run until `shows` is visible. */
  modules?: Record<SystemName, number>
}

/**
 * Each screen that exists: how it is opened, and a text, or the path of a web page, that shows only when its back ends
 * answered.
 */
export const openings: Record<string, Opening> = {
  Home: { shows: 'Celulares', modules: { android: 490, ios: 505 } },
  ProductList: {
    props: { productIds: '1291001' },
    shows: 'Smartphone Nubri Prime X 64GB Dual Chip Tela 6.5" - Azul',
  },
  Menu: { shows: 'Celulares e Smartphones' },
  Finance: { shows: 'Peça pelo app e receba a resposta na hora.' },
  Dorer: { customer: 'ana', shows: 'Você é prime até' },
  Wishlist: { customer: 'ana', shows: 'Lavadora de Roupas Brisara Turbo 11kg Lava e Seca - Branco' },
  MyAccount: { customer: 'ana', shows: 'Smartphone Zelmo Nova 12 64GB Dual Chip Tela 6.5" - Preto' },
  Basket: { customer: 'ana', shows: 'página inicial' },
  Inbox: { customer: 'ana', shows: 'Seu pedido saiu para entrega' },
  ProductPage: { props: { id: '1292003' }, shows: 'Smart TV Visara Crystal 43" LED Full HD HDR' },
  Hotsite: {
    props: { slugURL: '/busca?s_term=tv&sourcetype=search', searchString: 'tv' },
    shows: 'Smart TV Visara Crystal 32" LED HD com Wi-Fi',
  },
  Garage: {
    screen: 'Hotsite',
    brand: 'ovra',
    customer: 'ana',
    props: { slugURL: '/garagem' },
    shows: 'Cadeirinhas',
  },
  KELMOffers: { customer: 'ana', shows: 'aqui tem desconto' },
  KELMOffer: { shows: 'veja mais ofertas' },
  KELMStore: {
    props: { deepLink: { queryParams: { sellerId: '52931048000173', storeId: '501' } } },
    shows: 'Café quentinho toda manhã',
  },
  ExploreTeka: { customer: 'ana', shows: 'Selecione um ou mais perfis acima' },
  FennuMarket: { customer: 'ana', shows: 'Jardim Novo Supermercados' },
  FennuMarketWebView: { customer: 'ana', shows: '/worlds/ovra/grocery-site/mercados' },
}
