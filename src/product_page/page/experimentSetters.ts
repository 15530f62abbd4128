import type { SkuRecord } from '../../offers'
import { formatOfferPayments } from '../payments/offerPayments'
import { getPickupStoreOffer, selectMainOffer } from '../store/choice/mainOffer'
import { isFurnitures, isResearcher } from '../product/categories'
import { experiment, setExperiment } from '../store/session/experiment'
import { isEnabled } from '../config/isEnabled'
import type { PageThunk, ProductState } from '../store/productState'

type Visit = { state: ProductState; productId: string }
type IsEligible = (visit: Visit) => boolean

/** Draws the visitor's version of an experiment, the same one each time. Visitors who aren't eligible get "OUT". */
const draw =
  (name: string, isEligible: IsEligible = () => true) =>
  (productId?: string): PageThunk<unknown> =>
  (dispatch, getState) => {
    const state = getState()
    const { configuration, location, product, session } = state
    if (!configuration.experiments[name]?.enabled) return undefined
    const isIn = isEligible({ state, productId: productId ?? product?.id ?? '' })
    const version = experiment({
      userId: session.cookies['QARV-PID'],
      name,
      configuration,
      location,
      override: isIn ? undefined : 'OUT',
    })[name]
    return dispatch(setExperiment(name, version))
  }

const breadcrumbOf = ({ state: { entities }, productId }: Visit) =>
  entities.velkor[productId]?.result?.breadcrumb
const hasOffers = ({ state, productId }: Visit) => Boolean(state.entities.offers[productId]?.length)
const hasStoreOffers = ({ state, productId }: Visit) =>
  Boolean(state.entities.pickUpStoreOffers[productId]?.result.length)

/** Whether the cheapest payment has moderate cashback: at least R$ 1, at most 10%. */
function hasFairCashback({ state: { configuration, entities, session }, productId }: Visit) {
  const views = [getPickupStoreOffer, selectMainOffer].map((select) => {
    const payments = formatOfferPayments(select(entities, productId), configuration, session)
    return payments.cheapestId && payments[payments.cheapestId]
  })
  const view = views.find(Boolean)
  const { rate = 0, value = 1 } = (view && 'cashback' in view && view.cashback) || {}
  return rate <= 10 && value >= 1
}

const isInCarTest = (sku?: SkuRecord & { _embedded?: { product?: { tags?: readonly string[] } } }) =>
  Boolean(sku?._embedded?.product?.tags?.includes('tag-testeab-car'))

/** Each setter assigns the visitor a version of one experiment. */
export const experimentSetters = {
  setAAExperiment: draw('PDP_010_AA'),
  setAdsRecommendationExperiment: draw('PDP_008_ADS_RECOMMENDATION'),
  setBookAuthorExperiment: draw('CAT_007_AUTHOR'),
  setBookFreeShippingExperiment: draw('CAT_031_BOOKFR'),
  setBrandNameExperiment: draw('CAT_019_BNAME'),
  setBuyTogetherVipExperiment: draw('CAT_014_BBVIP', (visit) =>
    isFurnitures(visit.state.configuration, breadcrumbOf(visit)),
  ),
  setBuyboxExperiment: draw('CAT_009_BBOX'),
  setCashbackExperiment: draw(
    'CAT_027_CASH',
    (visit) => hasFairCashback(visit) && (hasOffers(visit) || hasStoreOffers(visit)),
  ),
  setDigitalExperiment: draw('CAT_030_DIGIT'),
  setEspecialInfoExperiment: draw('CAT_020_E_INFO', ({ state, productId }) =>
    isInCarTest(state.choices.get(productId)?.skus[0]),
  ),
  setFreeReturnMsgExperiment: draw('PDP_011_FREE_RETURN_MESSAGE'),
  setFreightAutoExperiment: draw('CAT_028_FAUTO'),
  setFulfillmentExperiment: draw('CAT_029_FULFIL'),
  setGooglePLAExperiment: draw('PDP_009_GOOGLE_PLA', (visit) =>
    isResearcher(visit.state.configuration, visit.state.location, breadcrumbOf(visit)),
  ),
  setIvuWithCardExperiment: draw('CAT_015_AWCPAY'),
  setMoreOffersExperiment: draw('CAT_026_MOREOF'),
  setNewBuyBox: draw('CAT_016_NEWBB'),
  setNewPNLHExperiment: draw(
    'CAT_022_NPNLH',
    (visit) =>
      hasOffers(visit) && hasStoreOffers(visit) && isEnabled(visit.state.configuration.feature.newBuybox),
  ),
  setNewServicePage: draw('CAT_023_SERV'),
  setPickupStoreExperiment: draw('CAT_006_PICKUP'),
}
