/*
 * Checks how a product answer becomes the records and texts of a page: the product itself, its
 * technical sheet, slug, title and description. It also covers the makeup check, the merging of
 * settings and the sales channel. Most tests start from one book and a real configuration, and
 * override just the settings they are about.
 */
import { productConfigurationOf } from '../config/productConfiguration'
import { overrideConfiguration } from '../config/overrides'
import { canShowAssortedInfo, getAttributeFromProduct, getAttributes } from './attributes'
import { isMakeup } from './categories'
import { formatPage, getPageDescription, truncate } from './formatPage'
import { formatProduct } from './formatProduct'
import { getSaleSolution } from './saleSolution'
import { slugify } from './slugify'

const productConfiguration = productConfigurationOf('pilo')

/**
 * The null images, the hardcover detail, the fashion-style variation and the four tags each feed
 * an expectation below.
 */
const book = {
  id: '123',
  name: 'Café & Leite',
  description: '<p>Receitas</p>',
  images: null,
  skus: [{ id: '1', diffs: [{ type: 'Cor Principal (Moda)', value: 'Azul' }] }, { id: '2' }],
  tags: ['prime-exclusivo', productConfiguration.recommendedProductTag, 'natal', 'outra'],
  attributes: [
    {
      properties: [
        { id: 'enc', name: 'Encadernação', value: 'Capa Dura' },
        { id: 'aut', name: 'Autor', value: 'A. Lima', values: ['A. Lima', 'B. Reis'] },
      ],
    },
  ],
}

test('formats a product for the page', () => {
  const gift = { tags: ['natal'] }
  const product = formatProduct(book, { ...productConfiguration, gift })
  // Of the four tags, the recommendation tag and the configured gift tag stay; 'prime-exclusivo'
  // shows up as the exclusivePrime flag. toEqual treats an undefined field like a missing one, so
  // `video` may be absent.
  expect(product).toEqual({
    id: '123',
    name: 'Café & Leite',
    attributes: book.attributes,
    category: { breadcrumb: [] },
    skus: ['1', '2'],
    isFashionItem: true,
    exclusivePrime: true,
    digital: false,
    hardcover: book.attributes[0]?.properties[0],
    video: undefined,
    tags: [productConfiguration.recommendedProductTag, 'natal'],
  })
  // The result has no description, but the source must keep its own: formatting may not change its
  // input.
  expect(book.description).toBe('<p>Receitas</p>')
})

test('accepts a product with empty fields', () => {
  // Null differs from a missing field, because default values in destructuring apply to undefined
  // alone. Each of these fields therefore needs its own handling.
  const empty = { attributes: null, skus: null, videos: null, tags: null, rating: null }
  const product = { id: '1', name: 'Caneca', ...empty, category: { name: 'Casa', breadcrumb: null } }
  expect(formatProduct(product, productConfiguration)).toMatchObject({
    category: { name: 'Casa', breadcrumb: [] },
    skus: [],
    isFashionItem: false,
    digital: false,
  })
})

test('lists the codes before the product’s own details', () => {
  const { attributes } = book
  // The code 789 occurs in two SKUs but is listed once, and the SKU without codes adds nothing.
  const skus = [{ eans: ['789', '790'] }, { eans: ['789'] }, {}]
  expect(getAttributes({ productId: '123', attributes, skus, excludedAttributes: ['Autor'] })).toEqual([
    { name: 'Código', value: '123' },
    { name: 'Código de barras', value: '789, 790' },
    { id: 'enc', name: 'Encadernação', value: 'Capa Dura' },
  ])
  // Without a product id or SKUs there are no code rows, so just the product's own details remain.
  expect(getAttributes({ attributes })).toEqual(attributes[0]?.properties)
  expect(getAttributes({})).toEqual([])
  // The name is compared without regard to case, accented letters included.
  expect(getAttributeFromProduct(book, 'ENCADERNAÇÃO')).toBe('Capa Dura')
  expect(canShowAssortedInfo({ formatedAttributes: [{ name: 'Modelo', value: 'SORTIDO' }] })).toBe(true)
})

// An ampersand becomes "e", and a run of spaces and hyphens shrinks to one hyphen. Dots and
// underscores stay, and a hyphen at the end isn't trimmed.
test.each([
  ['Café & Leite', 'cafe-e-leite'],
  ['a -- b', 'a-b'],
  ['v1.0_x Ærø!', 'v1.0_x-aer-'],
  ['', ''],
])('%p becomes the slug %p', (text, slug) => {
  expect(slugify(text)).toBe(slug)
})

test('creates the record of a page', () => {
  // The seller is split off because it belongs in the configuration; `parts` then holds just the
  // product and can be spread into formatPage.
  const { seller, ...parts } = { seller: { id: '10', name: 'Loja Aurora' }, product: book }
  const configuration = {
    ...productConfiguration,
    storeInStore: { logo: 'https://fotos.example/{{seller}}.png', sellers: [seller] },
  }
  const page = formatPage({ type: 'product', ...parts, configuration, skus: book.skus, sellerId: '10' })
  expect(page).toMatchObject({
    id: 'product/123',
    product: '123',
    robots: '',
    title: 'Café & Leite - Pilostra.com',
    slug: '/produto/123/cafe-e-leite',
    components: ['page', 'recommendation', 'qarvAds', 'freight', 'sku'],
    storeInStore: { name: 'Loja Aurora' },
    skus: ['1', '2'],
  })
  // Pages other than the product page stay out of search engines and load fewer components.
  // Without a sellerId no store is found.
  expect(formatPage({ type: 'report', ...parts, configuration })).toMatchObject({
    robots: 'noindex, nofollow',
    slug: '/denuncie/123/cafe-e-leite',
    components: ['page'],
    storeInStore: undefined,
  })
})

test('the description contains the category if the shop’s slogan names it', () => {
  const configuration = { ...productConfiguration, pageDescription: 'em {{deepestCategory}} é aqui!' }
  expect(getPageDescription({ ...book, category: { name: 'Livros' } }, configuration)).toBe(
    'Café & Leite em Livros é aqui!',
  )
  // The book has no category, so the whole slogan is dropped rather than shown with a gap; the
  // space after the name remains.
  expect(getPageDescription(book, configuration)).toBe('Café & Leite ')
  // The built-in slogan has no placeholder, so it appears in full even without a category.
  expect(getPageDescription(book, productConfiguration)).toBe(
    `Café & Leite ${productConfiguration.pageDescription}`,
  )
})

test('a product counts as makeup while reviews ask for makeup attributes', () => {
  const breadcrumb = [{ id: '291086' }, { id: '291488' }]
  // The inner spread keeps the other feature switches, so the results differ by this one alone.
  const withSwitch = (reviewWithAttributes: string) => ({
    ...productConfiguration,
    feature: { ...productConfiguration.feature, reviewWithAttributes },
  })
  expect(isMakeup(withSwitch('true'), breadcrumb)).toBe(true)
  // Dropping the first category breaks the check, although the second is still there.
  expect(isMakeup(withSwitch('true'), breadcrumb.slice(1))).toBe(false)
  expect(isMakeup(withSwitch('false'), breadcrumb)).toBe(false)
})

test('merges the host’s settings into the built-in ones', () => {
  const base = { a: { on: 'true', off: 'false' }, list: ['1', '2'] }
  // Without overrides the same object comes back, not a copy, hence toBe.
  expect(overrideConfiguration(base, {})).toBe(base)
  // Nested objects are merged key by key, so `on` survives, but a list is replaced as a whole:
  // ['3'] doesn't join ['1', '2'].
  expect(overrideConfiguration(base, { a: { off: 'true' }, list: ['3'] })).toEqual({
    a: { on: 'true', off: 'true' },
    list: ['3'],
  })
})

test('attributes a sale to the configured channel, or in a browser to that of the visit', () => {
  const session = { cookies: { qarvChannel: 'QVEM' } }
  // The visit's cookie is ignored until the platform is 'web'; there it decides, and without a
  // session the channel is undefined.
  expect(getSaleSolution(productConfiguration, session)).toBe('APP')
  expect(getSaleSolution({ ...productConfiguration, platform: 'web' }, session)).toBe('QVEM')
  expect(getSaleSolution({ ...productConfiguration, platform: 'web' })).toBeUndefined()
})

// A limit of 60 keeps the first 58 characters, and no ellipsis is added.
test('cuts a name two characters below the limit', () =>
  expect(truncate('x'.repeat(100), 60)).toHaveLength(58))
