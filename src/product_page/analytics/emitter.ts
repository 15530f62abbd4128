import { createEmitter } from '../../core/events'
import type { createSingleExperimentBody } from './otherBodies'
import type { createOfferBody, createPageLoadBody, FreightBody } from './pageBodies'
import type {
  createPickupStoreSearchBody,
  createPickupStoreSearchErrorBody,
  createPickupStoreSelectBody,
} from './storeBodies'

/** The page's analytics events with their bodies. */
export type PageEvents = {
  'page:load': ReturnType<typeof createPageLoadBody>
  'sku:select': ReturnType<typeof createOfferBody>
  'experiment:exposure': ReturnType<typeof createSingleExperimentBody>
  'freight:calculate': FreightBody
  'freight:error': FreightBody
  'bookauthor:show': string
  'pickupStore:search': ReturnType<typeof createPickupStoreSearchBody>
  'pickupStore:error': ReturnType<typeof createPickupStoreSearchErrorBody>
  'pickupStore:select': ReturnType<typeof createPickupStoreSelectBody>
  hasPickUpStore: boolean
}
type Details = { [Name in keyof PageEvents]: { detail: PageEvents[Name] } }

const { addListener: on, emit } = createEmitter<Details>()
/** Delivers the page's analytics events to their listeners. */
export const emitter = { on, emit }

export const dispatchEvent = <Name extends keyof PageEvents>(name: Name, body: PageEvents[Name]) =>
  emit(name, { detail: body } as Details[Name])
