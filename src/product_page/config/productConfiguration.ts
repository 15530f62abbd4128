import { brandNames, hostOf, imageServers, type BrandKey } from '../../core/brand'
import { ownSellerId } from '../../offers'
import { brands } from './brands'
import settings from './buildSettings.json'
import { categoriesBlacklist, squads, type Squads } from './squads'
import { endpointsOf, type Endpoints } from './endpoints'
import { experiments, type Experiment } from './experiments'
import { features } from './features'
import { contractNames, contractOrder } from './freightContracts'
import { makeup, type MakeupReviews } from './makeup'
import { textsOf } from './texts'

type Texts = Readonly<ReturnType<typeof textsOf>>

/** The page's settings, switches, addresses and lists. The shell may override some when a page opens. */
export type ProductConfiguration = Texts & {
  readonly application: string
  readonly version: string
  readonly appVersion: string
  readonly appBuildNumber: string

  readonly brandNick: BrandKey
  readonly brandName: string
  readonly brandNameLower: string
  /** The brand's code in addresses, used in place of the group's own seller id. */
  readonly brandId: string
  /** The brand's variant for business customers. */
  readonly subbrand?: string
  readonly mainColor: string
  readonly pageTitle: string
  readonly pageDescription: string
  readonly platform: string
  readonly saleSolution?: string
  readonly domain: string
  readonly cookieDomain: string

  /** Seller ids of the group itself and of its chain of stores. */
  readonly sellerId: string
  readonly sellerPickupStore: string
  readonly storeInStore: {
    readonly logo: string
    readonly sellers: readonly { readonly id: string; readonly name: string }[]
  }

  readonly imagesDomain: string
  readonly brandLogo: string
  readonly stampsDir: string
  readonly resourcesDir: string
  readonly productImageNotFound: string
  /** The tool in which editors change published content. */
  readonly publicationEditor: string
  readonly recommendedProductTag: string

  readonly paymentMethodsCode: {
    readonly regularCard: string
    readonly brandCard: string
    readonly pokCard: string
  }
  readonly freight: { readonly sort: readonly string[]; readonly contract: Readonly<Record<string, string>> }
  readonly feature: Readonly<Record<string, unknown>>
  readonly experiments: Readonly<Record<string, Experiment>>
  readonly endpoints: Endpoints

  readonly squads: Squads
  readonly squadAdditionalInfo: { readonly makeup: MakeupReviews }
  readonly categoriesBlacklist: readonly string[]
  /** The partners whose visitors see promotional prices. */
  readonly opns: readonly string[]
  /** Questions and answers show in these categories only or, if none are set, in all but `qeaIgnoredDepartments`. */
  readonly qeaDepartaments: readonly string[]
  readonly qeaIgnoredDepartments: readonly string[]
  /** The tags of products that come with a gift, and the gift under each tag. */
  readonly gift?: {
    readonly tags?: readonly string[]
    readonly minPrice?: string | number
    readonly [tag: string]: unknown
  }

  readonly tessik: { readonly segment: boolean; readonly positions: readonly string[] }
  readonly notifyMe: { readonly id: number; readonly origin: number }
  readonly wishlistApi: { readonly apikey: string }
}

/** The built-in configuration of a brand. */
export function productConfigurationOf(brand: BrandKey): ProductConfiguration {
  const { name, place, id, color, card } = brands[brand]
  const lowerName = brandNames[brand]
  const domain = hostOf('site', brand).replace('https://', '')
  const ownImages = hostOf('images', brand)
  const images = imageServers.logos || ownImages
  return {
    ...textsOf(name),
    application: `product-page-${brand}`,
    version: '2.704.0',
    appVersion: 'dev',
    appBuildNumber: 'dev',

    brandNick: brand,
    brandName: name,
    brandNameLower: lowerName,
    brandId: id,
    mainColor: color,
    pageTitle: name,
    pageDescription: `em oferta ${place}! Compre agora pelo menor preço!`,
    platform: 'native',
    saleSolution: 'APP',
    domain,
    cookieDomain: domain.replace('www', ''),

    sellerId: ownSellerId,
    sellerPickupStore: '52931048000173',
    storeInStore: {
      logo: `${ownImages}/product-page/store-in-store/{{seller}}-i-logo-produto.png`,
      sellers: settings.storesInStore,
    },

    imagesDomain: images,
    brandLogo: `${images}/logo.png`,
    stampsDir: `${images}/novo${brand}/img/_staging/`,
    resourcesDir: `${hostOf('statics', brand)}/pdp/`,
    productImageNotFound: `${ownImages}/sem-foto.png`,
    publicationEditor: hostOf('publicationEditor', brand),
    recommendedProductTag: `sl-${lowerName}indica`,

    paymentMethodsCode: { regularCard: 'CARTAO_VISA', brandCard: card, pokCard: 'CARTAO_PRE_APROVADO' },
    freight: { sort: contractOrder, contract: contractNames },
    feature: features,
    experiments,
    endpoints: endpointsOf(brand),

    squads,
    squadAdditionalInfo: { makeup },
    categoriesBlacklist,
    opns: ['GOOGLEXML', 'BUSCAPE', 'COMPARADORES', 'FACEBOOKADS', 'FACEBOOKDPA'],
    qeaDepartaments: [],
    qeaIgnoredDepartments: [],

    tessik: { segment: true, positions: ['contenttop1'] },
    notifyMe: { id: 4345, origin: 26 },
    wishlistApi: { apikey: settings.wishlistKey },
  }
}
