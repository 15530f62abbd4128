import { QuessalService, type ComponentData, type ProductCellRecord } from '../../core/api'
import { orElse } from '../../core/failures'
import { extraParams, getQueryParams, type ExtraParams } from '../../core/links'
import { ProductCellsDataSource } from './ProductCellsDataSource'
import { productIdOf, productIdsOf } from './publishedProducts'

/** A product's cell with what editors say of the product. */
export type CarouselProduct = ProductCellRecord & {
  _id?: string
  videoId?: string
  productImage?: string
  extraParams?: ExtraParams
  offerId?: string
  additionalInfo?: { buyboxToken?: string }
  badgeUrl?: string
  bestPaymentOption?: { price?: number }
}

/** How editors name the orders of a search. */
const sortKeys = new Map([
  ['MAIS RELEVANTES', 'relevance'],
  ['MENORES PREÇOS', 'lowerPrice'],
  ['MAIORES PREÇOS', 'higherPrice'],
  ['MAIS VENDIDOS', 'topSelling'],
  ['MELHORES AVALIADOS', 'rating'],
])

/** Loads what published carousels show. */
export const carouselHelper = {
  /** The cells of the published products that have one. */
  getProducts: (children: ComponentData[], preferredPaymentOption = '') =>
    orElse('carouselHelper error: ', null, async () => {
      const products = children.filter(({ type }) => type === 'zemba-product')
      const cells = await ProductCellsDataSource(productIdsOf(products), preferredPaymentOption)
      return children.flatMap<CarouselProduct>((child) => {
        const cell = cells.find(({ prodId }) => prodId === productIdOf(child))
        return cell ? { ...cell, ...editorsPart(child) } : []
      })
    }),

  async getIdsFromTag(tag: string, sortBy?: string, preferredPaymentOption = '') {
    const found = await new QuessalService('hotsite').fetchProductIdsByTag({ tag, sortBy: sortBy ?? null })
    const cells = await carouselHelper.getProductsFromTag(found.productIdsArray ?? [], preferredPaymentOption)
    return cells.map<CarouselProduct>((cell) => ({ ...cell, type: 'zemba-product' }))
  },

  getProductsFromTag: (productIds: string[], preferredPaymentOption = '') =>
    ProductCellsDataSource(productIds, preferredPaymentOption),

  getSortByParam: (label?: string) => sortKeys.get(label?.toUpperCase() ?? ''),
}

const editorsPart = (child: ComponentData) =>
  ({
    _id: child._id,
    type: child.type,
    videoId: child.videoId,
    productImage: child.productImage,
    extraParams: extraParams(child) ?? extraParams(getQueryParams(child.href as string)),
  }) as Partial<CarouselProduct>
