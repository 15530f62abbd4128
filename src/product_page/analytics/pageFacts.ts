import { selectOfferById } from '../../offers'
import type { PageSession } from '../product/visit'
import type { ProductConfiguration } from '../config/productConfiguration'
import type { PageRecord } from '../product/formatPage'
import type { ProductRecord } from '../product/formatProduct'
import type { PageEntities } from '../store/entities/pageState'
import { currentRoute, type RouteParams, type Stack } from '../store/navigation'

/** The parts of the page's state that reports are made of. */
export type PageFacts = {
  readonly nav: Stack
  readonly configuration: ProductConfiguration
  readonly session: PageSession
  readonly page?: PageRecord
  readonly product?: ProductRecord
  readonly entities?: PageEntities
}

/** The current screen's parameters and its product's offers. */
export function screenFacts({ nav, entities = {} }: PageFacts) {
  const params: RouteParams = currentRoute(nav)?.params ?? {}
  const { id = '' } = params
  const offers = entities.offers?.[id] ?? []
  return {
    params,
    id,
    entities,
    offers,
    mainOffer: selectOfferById(offers, entities.mainOffer?.[id]) ?? null,
  }
}

/** How reports identify the app. */
export const projectOf = ({ configuration }: PageFacts) => ({
  brand: configuration.brandNick,
  domain: configuration.domain,
  librato: null,
  name: configuration.application,
  side: 'client',
  version: configuration.version,
})
