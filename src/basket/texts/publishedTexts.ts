/*
 * Loads published HTML texts and keeps them in the basket store. A caller asks for a type; a text
 * already in the store is returned directly, and otherwise it is requested and stored under that
 * type. The brand and the base address come from the store's config, so that must be filled before
 * the first request.
 */
import { HttpClientFactory } from '../../core/api'
import { brandKeys, brandNames } from '../../core/brand'
import { describeFailure, logFailure } from '../../core/failures'
import { address } from '../../platform/address'
import { basketStore } from '../store/basketStore'
import { tessikActionCreators } from '../store/staticContent'

/** The texts that are published for the checkout. Each is HTML. */
export const STATIC_CONTENT_TYPES = {
  modalPrime: 'modal-prime',
  modalPrimeTrial: 'prime-trial-checkout',
  couponPromotionRules: 'coupon-promotion-rules',
  couponPromotionRulesTerms: 'coupon-promotion-rules-terms',
  ShipFromStorePickUpInStoreRules: 'ship-from-store-pick-up-in-store-rules',
} as const

/** A published text, which is loaded once; undefined if that fails. */
export const createStaticContentComponent = async (type: string) =>
  basketStore.getState().staticContent.components?.[type] || fetchContent(type)

/**
 * Reports each stage to the store: requested, then fulfilled or failed. A failure is logged and
 * becomes undefined, so callers needn't catch anything.
 */
export async function fetchContent(type: string) {
  const { createRequestedAction, createFulfilledAction, createFailedAction } = tessikActionCreators
  const { brand = '', api } = basketStore.getState().config
  basketStore.dispatch(createRequestedAction())
  try {
    const content = await fetchTessikContent(api?.tessik ?? '', brand, type)
    basketStore.dispatch(createFulfilledAction({ [type]: content }))
    return content
  } catch (failure) {
    logFailure('fetchContent', failure)
    basketStore.dispatch(createFailedAction(describeFailure(failure)))
    return undefined
  }
}

/**
 * Rejects an unknown brand before any request is made, since the path needs the brand's published
 * name.
 */
export async function fetchTessikContent(base: string, brand: string, type: string) {
  const site = getBrandName(brand)
  if (!site) throw new Error('Marca desconhecida')
  const path = address`/tessik-api/publication/app/${type}/${site}/checkout`
  const { data } = await HttpClientFactory.getDefaultClient(base).get<{ component?: { content?: string } }>(
    path,
  )
  return data.component?.content
}

/** The brand's name in the paths of published content. */
export function getBrandName(brand: string) {
  // Matching ignores the case of the input: 'PILO' finds the key 'pilo'. An empty or unknown brand
  // gives ''.
  const key = brandKeys.find((known) => known === brand.toLowerCase())
  return key ? brandNames[key] : ''
}
