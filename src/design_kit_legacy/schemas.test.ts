/*
 * Reads the schema texts back with JSON.parse, so the checks concern what a reader of the page's
 * data gets, not how the text is laid out.
 */
import { breadcrumbSchema, productSchema } from './schemas'

test('a product tells only what is known of it', () => {
  // JSON.stringify drops undefined fields, so without a rating and a price there is neither
  // aggregateRating nor offers.
  expect(JSON.parse(productSchema({ seller: 'Pilostra', name: 'Pneu', url: '/p/1' }))).toEqual({
    '@context': 'https://schema.org',
    '@type': 'Product',
    brand: 'Pilostra',
    name: 'Pneu',
    url: '/p/1',
  })
  const full = { ratingAverage: 4.5, ratingQuantity: 12, price: '10.00', inStock: true }
  expect(JSON.parse(productSchema(full))).toMatchObject({
    aggregateRating: { ratingValue: 4.5, reviewCount: 12 },
    offers: {
      priceCurrency: 'BRL',
      price: '10.00',
      itemCondition: 'https://schema.org/NewCondition',
      availability: 'https://schema.org/InStock',
    },
  })
})

test('a path begins with the start page, whatever its name', () => {
  const { itemListElement } = JSON.parse(
    breadcrumbSchema([
      { name: 'Loja', url: '/' },
      { name: 'Pneus', url: '/pneus' },
    ]),
  )
  // The first entry's own name, 'Loja', gives way to the fixed one, while its address stays;
  // positions count from 1.
  expect(itemListElement).toMatchObject([
    { position: 1, item: { '@id': '/', name: 'Página Inicial' } },
    { position: 2, item: { '@id': '/pneus', name: 'Pneus' } },
  ])
})

test('a name cannot end the script element that holds the text', () => {
  const name = '</script><script>alert(1)</script>'
  const text = productSchema({ name })
  expect(text).not.toContain('<')
  expect(JSON.parse(text).name).toBe(name)
})
