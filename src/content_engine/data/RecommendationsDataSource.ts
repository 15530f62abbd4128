import { RichRelevanceService, type Publication } from '../../core/api'
import { BrandManager, type BrandKey } from '../../core/brand'
import { orElse } from '../../core/failures'
import { ProductCellsDataSource } from './ProductCellsDataSource'

/** How many products of each shelf are asked for. */
const shown: Record<BrandKey, number> = { ovra: 3, teka: 9, pilo: 3, vrun: 3 }

/** The shelves that the recommendation vendor fills for these publications; null when it has none. */
export const RecommendationsDataSource = (publications: Publication[], screen = 'home') =>
  orElse('RecommendationsDataSource error', null, async () => {
    const vendor = new RichRelevanceService(screen)
    const { placements } = (await vendor.fetchRecommendations(screen, publications)) ?? {}
    if (!placements?.length) return null

    const shelves = publications.flatMap(({ component }) => {
      if (!component) throw new Error('Publicação sem componente')
      return placements.find(({ placement }) => placement === component.placementId) ?? []
    })
    const wanted = shelves.flatMap(({ recommendedProducts = [] }) =>
      recommendedProducts.slice(0, shown[BrandManager.brand]).map(({ id }) => id),
    )
    const cells = new Map((await ProductCellsDataSource(wanted)).map((cell) => [cell.prodId, cell]))

    return shelves.map(({ placement, strategyMessage, strategyName, recommendedProducts = [] }) => {
      const productIds = recommendedProducts.map(({ id }) => id)
      const own = [...cells.values()].filter(({ prodId }) => productIds.includes(prodId))
      return {
        placementId: placement,
        title: strategyMessage,
        placementStrategy: strategyName,
        productCells: vendor.addAdsInfoToProductCells(own, recommendedProducts),
        productIds,
      }
    })
  })
