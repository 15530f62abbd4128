import { selectOfferById } from '../../offers'
import type { FreightQuote } from '../store/entities/freightRecord'
import { isPrime } from '../product/customer'
import type { PageLocation } from '../product/visit'
import { currentRoute } from '../store/navigation'
import { projectOf, screenFacts, type PageFacts } from './pageFacts'
import { getGACustomProduct } from './productDimensions'

export function createPageLoadBody(state: PageFacts) {
  const { params, id, entities, offers, mainOffer } = screenFacts(state)
  const context = params.context ?? {}
  return {
    page: pageBody(state),
    project: projectOf(state),
    product: state.product,
    offers,
    buyboxField: state.page?.buyboxField,
    buyboxToken: state.page?.buyboxToken,
    mainOffer,
    hasUsed: entities.hasUsed?.[id],
    variations: entities.selectedVars?.[id] ?? {},
    analytics: formatPFM(params.query),
    qarvSid: context.c_qarvSid ?? '',
    qarvEPar: context.c_qarvEPar ?? '',
    qarvChave: context.c_qarvChave ?? '',
    qarvUid: context.c_qarvUid ?? '',
  }
}

function pageBody(state: PageFacts) {
  const { params, id, entities } = screenFacts(state)
  const { cookies = {} } = state.session
  const { type, canonical, components, description, storeInStore, title } = state.page ?? {}
  return {
    type,
    qarvsid: cookies['QARV-SID'],
    qarvuid: cookies['QARV-UID'],
    breadCrumb: entities.velkor?.[id]?.result?.breadcrumb ?? [],
    canonical,
    channel: cookies.qarvChannel,
    chave: params.query?.chave,
    components,
    description,
    epar: cookies.qarvEPar,
    franq: cookies.qarvFranq,
    opn: cookies.qarvOpn,
    storeInStore: Boolean(storeInStore),
    title,
  }
}

/** The offer in the buy box, or a store's offer when only stores sell the product. */
export function createOfferBody(state: PageFacts) {
  const { params, id, entities, offers, mainOffer } = screenFacts(state)
  const ofStores = entities.pickUpStoreOffers?.[id]?.result ?? []
  return {
    id,
    offer: (offers.length ? undefined : ofStores[0]) ?? mainOffer,
    GACustom: getGACustomProduct(entities, id, state.configuration, params.analytics?.pfm),
  }
}

/** A freight quote as the page's store receives it. */
export type FreightPayload = { offer?: string; freight: FreightQuote; response?: unknown }

export function createFreightBody(state: PageFacts, { offer, freight, response = {} }: FreightPayload) {
  const { offers, mainOffer } = screenFacts(state)
  return {
    project: projectOf(state),
    mainOffer,
    sid: state.session.cookies?.['QARV-SID'],
    offer: selectOfferById(offers, offer) ?? null,
    offers,
    freight,
    response,
    context: visitOf(state),
  }
}
export type FreightBody = ReturnType<typeof createFreightBody>

/** The visit's parameters from when the page opened, but with the current customer's subscription. */
function visitOf({ nav, session }: PageFacts) {
  const { context } = currentRoute(nav)?.params ?? {}
  return context?.c_prime === undefined ? (context ?? {}) : { ...context, c_prime: String(isPrime(session)) }
}

/** Where on the site the visitor came from, in the format of the shop's reports. */
export function formatPFM(query: PageLocation['query'] = {}) {
  const { pfm_type, pfm_page, pfm_carac, pfm_pos, pfm_index } = query
  return { pfm: pfm_type ? [pfm_type, pfm_page, pfm_carac, pfm_pos, pfm_index].join('|') : '' }
}
