const context = 'https://schema.org'

/** A breadcrumb list for search engines; its first entry is always the start page. */
export const breadcrumbSchema = (entries: { name: string; url: string }[]) =>
  scriptText({
    '@context': context,
    '@type': 'BreadcrumbList',
    itemListElement: entries.map(({ name, url }, index) => ({
      '@type': 'ListItem',
      position: index + 1,
      item: { '@id': url, name: index ? name : 'Página Inicial' },
    })),
  })

/** A product for search engines. */
export const productSchema = (product: SchemaProduct) =>
  scriptText({
    '@context': context,
    '@type': 'Product',
    brand: product.seller,
    name: product.name,
    image: product.image,
    url: product.url,
    aggregateRating: product.ratingAverage ? ratingOf(product) : undefined,
    offers: product.price ? offerOf(product) : undefined,
  })
type SchemaProduct = {
  seller?: string
  name?: string
  image?: unknown
  url?: string
  ratingAverage?: number
  ratingQuantity?: number
  price?: string | number
  inStock?: boolean
  conditions?: { schema?: string }
}

const ratingOf = ({ ratingAverage, ratingQuantity }: SchemaProduct) => ({
  '@type': 'AggregateRating',
  ratingValue: ratingAverage,
  reviewCount: ratingQuantity,
})

const offerOf = ({ price, conditions, inStock, seller }: SchemaProduct) => ({
  '@type': 'Offer',
  priceCurrency: 'BRL',
  price,
  itemCondition: conditions?.schema ?? `${context}/NewCondition`,
  availability: `${context}/${inStock ? 'InStock' : 'OutOfStock'}`,
  seller: { '@type': 'Organization', name: seller },
})

// The text stands within a script element, which "</script>" in a name would end.
const scriptText = (document: object) => JSON.stringify(document).replaceAll('<', '\\u003c')
