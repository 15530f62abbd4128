/** Lists of the home that phones have cached call some published types by another name: that name, and the type. */
const names = new Map([
  ['gallery', 'zemba-slideshow'],
  ['banner', 'zemba-banner'],
  ['offers', 'zemba-hot-offer'],
  ['account-config', 'account-config-wrapper'],
  ['banner-live-product', 'zemba-banner-live-product'],
  ['recommendation', 'home-richrelevance'],
  ['last-viewed', 'home-richrelevance'],
])

/** The published type that a model of the home was made from. */
export const publishedTypeOf = (modelType = '') => names.get(modelType) ?? modelType

/** The type under which the home keeps what it prepares of a published type. */
export function modelTypeOf(publishedType: string) {
  const type = publishedType.toLowerCase()
  return [...names].find(([, published]) => published === type)?.[0] ?? type
}
