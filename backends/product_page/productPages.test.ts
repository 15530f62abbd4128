/*
 * Tests the product pages through the whole back end, by request and JSON answer. Each kind of
 * sample product has a fact that its page must show, and one test runs per sample. Two further
 * tests follow the products on the shelves to their records and look for thin pages across the
 * catalogue. All requests go to one shared instance and the same world.
 */
import { createBackEnds } from '../app'
import { findProduct, products } from '../catalogue/products'
import { sampleProducts, type SampleKind } from '../catalogue/samples'
import type { offerRecord } from './offerRecord'
import type { productRecord } from './productRecord'

/**
 * Taken from the functions that build the page, so a renamed field fails to compile here. The cast
 * checks nothing at run time, and undefined fields are missing from the JSON.
 */
type Page = {
  product: ReturnType<typeof productRecord>
  offers: ReturnType<typeof offerRecord>[]
  pickUpStore: unknown[]
  hasUsed: boolean
}
const backEnds = createBackEnds()
const read = async (path: string) => (await backEnds.request(`/worlds/test${path}`)).json()
const open = async (id: string) => (await read(`/offers/product-and-offers-bff/${id}?c_prime=false`)) as Page

/**
 * The Set keeps the order of first appearance, so 'Cor,Tamanho' also demands that colour comes
 * before size.
 */
const typesOf = ({ product }: Page) => [
  ...new Set(product.skus.flatMap(({ diffs }) => diffs.map(({ type }) => type))),
]
const conditionsOf = ({ offers }: Page) => [...new Set(offers.map(({ condition }) => condition))]
/**
 * Counts the SKUs that have at least one offer, however many sellers offer them.
 */
const soldSkus = ({ offers }: Page) => new Set(offers.map(({ _links }) => _links.sku.id)).size
/**
 * Searches the first group of attributes only.
 */
const detail = ({ product }: Page, wanted: string) =>
  product.attributes[0]?.properties.find(({ name }) => name === wanted)?.value

/**
 * The Record type demands a fact for every sample kind, so a new kind does not compile without
 * one. Facts may return any value, and the test asks only that it is truthy: 0, an empty text or
 * undefined fails.
 */
const facts: Record<SampleKind, (page: Page) => unknown> = {
  plain: ({ product, offers }) => product.skus.length === 1 && offers.length === 1,
  colours: (page) => typesOf(page).join() === 'Cor',
  coloursAndSizes: (page) => typesOf(page).join() === 'Cor,Tamanho',
  coloursAndVoltages: (page) => typesOf(page).join() === 'Cor,Voltagem',
  severalSellers: ({ offers }) => new Set(offers.map(({ _embedded }) => _embedded.seller.id)).size > 2,
  partner: ({ offers }) => offers[0]?._embedded.seller.name !== 'QARV',
  usedBesideNew: (page) => conditionsOf(page).join() === 'NEW,REWRAPPED,USED' && page.hasUsed,
  used: (page) => conditionsOf(page).join() === 'USED',
  rewrapped: (page) => conditionsOf(page).join() === 'REWRAPPED',
  international: ({ offers }) => offers[0]?.currency === 'USD',
  soldOut: ({ offers, pickUpStore }) => !offers.length && !pickUpStore.length,
  // Some SKUs must have offers and others none, such as 2 of 3.
  colourSoldOut: (page) => soldSkus(page) > 0 && soldSkus(page) < page.product.skus.length,
  fewLeft: ({ offers }) => offers[0]?.stockWarning,
  // Without a launch date the 0 stands for 1970, which is never in the future, so the fact fails.
  preSale: ({ product }) => new Date(product.skus[0]?.launchingAt ?? 0) > new Date(),
  storesOnly: ({ offers, pickUpStore }) => !offers.length && pickUpStore.length,
  subscribersOnly: ({ product }) => product.tags.includes('prime-exclusivo'),
  assorted: (page) => detail(page, 'Modelo') === 'Sortido',
  furniture: ({ product }) => product.dimensions?.width,
  tyre: (page) => detail(page, 'Medida') === '195/55R15' && page.product.vertical,
  carPart: (page) => detail(page, 'Código FIPE') && page.product.bramlin?.length,
  book: (page) => detail(page, 'Autor(a)') && detail(page, 'Encadernação') === 'Brochura',
  hardcoverBook: (page) => detail(page, 'Encadernação') === 'Capa Dura',
  bookWithFirstChapter: ({ product }) => product.firstChapter,
  makeup: ({ product }) => product.category.breadcrumb.some(({ id }) => id === '291086'),
  wine: ({ product }) => product.category.breadcrumb.some(({ id }) => id === '299777'),
  digital: ({ product }) => product.category.breadcrumb.some(({ id }) => id === '487553'),
  longName: ({ product }) => product.name.length > 150,
  unreviewed: ({ product }) => !product.rating.reviews,
}

test.each(Object.entries(sampleProducts))('%s: product %s', async (kind, id) => {
  expect(facts[kind as SampleKind](await open(id))).toBeTruthy()
})

test('all products on a page’s shelves can be opened', async () => {
  const { components, products: records } = (await read('/composition/defer/produto/1291000')) as {
    components: Record<string, { products: { id: string }[] }>
    products: Record<string, unknown>
  }
  const ids = Object.values(components).flatMap((shelf) => shelf.products.map(({ id }) => id))
  // Empty shelves would pass the next check, so this comes first. Four shelves of nine give at
  // most 36.
  expect(ids.length).toBeGreaterThan(20)
  // Comparing a list with an empty one makes a failure print the ids at fault.
  expect(ids.filter((id) => !records[id] || !findProduct(id))).toEqual([])
})

test('every product has a page with pictures, details and categories', async () => {
  // Takes one product in 23, at indexes 0, 23, 46 and so on, which spreads the sample over the
  // whole list.
  const some = products.filter((_product, index) => index % 23 === 0)
  const pages = await Promise.all(some.map(({ id }) => open(id)))
  // A page is poor if it falls short in just one respect. A missing attribute group counts as 0
  // properties.
  const poor = pages.filter(
    ({ product }) =>
      product.images.length < 3 ||
      (product.attributes[0]?.properties.length ?? 0) < 4 ||
      product.category.breadcrumb.length < 2,
  )
  expect(poor.map(({ product }) => product.name)).toEqual([])
})
