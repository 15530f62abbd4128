import { getDiffProductId, type OfferRecord } from '../../offers'
import { PLACEMENT_TYPE_VIP } from '../product/bundle'
import type { PageQuery } from '../product/visit'
import type { ProductSale } from './choice/productSale'
import type { ProductState } from './productState'
import { usePageState } from './usePageState'
import { isKelmStoreBuyboxActive } from './choice/kelmBuybox'

// What sections and dialogs draw of a product, by its id. Each is drawn again when just that changes.

const noOffers: readonly OfferRecord[] = []
const noChoice: Omit<ProductSale, 'offers'> & { readonly query: PageQuery } = {
  skus: [],
  variations: {},
  selectedVars: {},
  query: {},
}

/** A record that the store keeps under a key. */
export const useEntity = <Kind extends keyof ProductState['entities']>(kind: Kind, id: string) =>
  usePageState(({ entities }) => entities[kind][id]) as ProductState['entities'][Kind][string]

export const useProduct = (productId: string) => useEntity('products', productId)
export const usePage = (productId: string) => useEntity('pages', `product/${productId}`)
export const useReviews = (productId: string) => useEntity('reviews', productId)
export const useQuestions = (productId: string) => useEntity('questions', productId)
export const useCustomerQuestions = (productId: string) => useEntity('customerQuestions', productId)

/** The categories that lead to the product, the department first. */
export const useBreadcrumb = (productId: string) => useEntity('velkor', productId)?.result?.breadcrumb

/** What is published on the product's page, by position. */
export const useComposition = (productId: string) =>
  usePageState(({ quarnel }) => quarnel[`/produto/${productId}`])

/** The product that may be bought together with the page's own. */
export const useBundleProduct = (productId: string) =>
  usePageState(({ products, quarnel }) => {
    const [first] = quarnel[`/produto/${productId}`]?.components?.[PLACEMENT_TYPE_VIP]?.products ?? []
    return first && products[first.id]
  })
/** The recommended products that the customer takes along, by placement. */
export const useSelectedRecommendation = (productId: string) =>
  usePageState(({ selectedRecommendation }) => selectedRecommendation[productId])

export const useOffers = (productId: string) => useEntity('offers', productId) ?? noOffers
export const usePickUpStoreOffers = (productId: string) =>
  useEntity('pickUpStoreOffers', productId)?.result ?? noOffers

/** The SKUs and their variations, what of them is chosen, and the query that the choice is written into. */
export const useChoice = (productId: string) =>
  usePageState(({ choices }) => choices.get(productId)) ?? noChoice

/** The offer that the page sells; none while a choice is wanted, or when nobody sells what is chosen. */
export function useMainOffer(productId: string) {
  const offer = usePageState(({ choices }) => choices.get(productId)?.mainOffer)
  return { offer, isInternational: offer?.currency === 'USD' }
}
export const usePickUpStoreMainOffer = (productId: string) =>
  usePageState(({ choices }) => choices.get(productId)?.pickUpStoreMainOffer)

/** The product whose reviews belong to what is chosen: variations may lead to a sibling. */
export function useShownProductId(productId: string) {
  const { selectedVars, skus } = useChoice(productId)
  return getDiffProductId(selectedVars, skus, productId)
}

/** Whether the buy box is that of the store chain. */
export const useIsKelmStoreBuybox = (productId: string) =>
  usePageState(({ configuration, entities }) =>
    isKelmStoreBuyboxActive({ configuration, entities, productId }),
  )
