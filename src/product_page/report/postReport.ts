import type { OfferRecord } from '../../offers'
import { postJSON } from '../requests/requests'
import { ask, wasAnswered } from '../store/calls/ask'
import { reportCall } from '../store/page/reportForm'
import type { PageThunk } from '../store/productState'
import { credentialsOf } from '../store/session/credentials'

type Report = { readonly reportTypeId: string; readonly text: string }

/** Reports a product's advertisement: the offer in the page's address, or else the main offer. */
export const postReport =
  (productId: string, report: Report): PageThunk<Promise<boolean>> =>
  (dispatch, getState) => {
    const state = getState()
    const { choices, configuration, entities, location } = state
    const { customerId, token } = credentialsOf(state)
    const offers: readonly OfferRecord[] = entities.offers[productId] ?? []
    const offer = offers.find(({ id }) => id === location.query?.offerId) ?? choices.get(productId)?.mainOffer
    const body = JSON.stringify({
      ...report,
      productId,
      customerId,
      productName: entities.products[productId]?.name,
      departmentId: entities.velkor[productId]?.result?.breadcrumb?.[0]?.id,
      url: `${configuration.domain}/produto/${productId}`,
      brand: configuration.brandNick,
      price: offer?.salesPrice,
      sku: offer?._links?.sku?.id,
      sellerId: offer?._embedded?.seller?.id,
    })
    const send = () => postJSON(configuration.endpoints.report, body, { 'access-token': token })
    return wasAnswered(dispatch(ask(reportCall, productId, send)))
  }
