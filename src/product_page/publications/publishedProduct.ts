import { textsOf } from '../../content_engine'
import type { ComponentData } from '../../core/api'
import type { ProductImageSources } from '../../design_kit'

export type PublishedProduct = ReturnType<typeof readPublishedProduct>

/** Reads the data of a published product. Details that the page knows have already replaced those from editors. */
export function readPublishedProduct(component: ComponentData) {
  const { image, prime, inStock, preSale, hasTimer, tags, ratingAverage, ratingQuantity, stampDiscount } =
    component
  const texts = textsOf(
    component,
    'productId',
    'name',
    'offerPrice',
    'installment',
    'productInfo',
    'condition',
    'stampImage',
    'timer',
    'timerColor',
    'timerBackgroundColor',
    'backgroundColor',
    'colorThemeDescription',
    'variant',
    'url',
  )
  return {
    ...texts,
    url: texts.url || `/produto/${texts.productId ?? ''}`,
    image: image as ProductImageSources | undefined,
    isPrime: Boolean(prime),
    isSoldOut: inStock === false,
    isPreSale: Boolean(preSale),
    timer: hasTimer ? texts.timer : undefined,
    isRecommended: Array.isArray(tags) && tags.includes('sl-tekamarindica'),
    ratingAverage: Number(ratingAverage) || 0,
    ratingQuantity: Number(ratingQuantity) || 0,
    stampDiscount: Number(stampDiscount) || 0,
    /** Set for texts on a dark background. */
    ink: texts.colorThemeDescription === 'texto claro' ? 'white' : undefined,
  }
}
