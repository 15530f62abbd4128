import { postJSON } from '../../requests/requests'
import { isPrime } from '../../product/customer'
import { selectMainOffer } from '../../store/choice/mainOffer'
import { ask } from '../../store/calls/ask'
import { ivuOrderCall, type WalletOrder } from '../../store/page/order'
import type { PageThunk } from '../../store/productState'
import { credentialsOf } from '../../store/session/credentials'
import { getQarvContext } from './qarvContext'

/** Orders the main offer of the current product, for payment in the wallet's app. */
export const postIvuOrder = (): PageThunk<Promise<unknown>> => (dispatch, getState) => {
  const state = getState()
  const { configuration, entities, page, product, session } = state
  const { customerId: id, token } = credentialsOf(state)
  const offer = selectMainOffer(entities, product?.id ?? '')
  const order = {
    amount: Math.round((offer.salesPrice ?? 0) * 100),
    customer: { id, token, prime: isPrime(session) },
    product: [
      {
        sku: offer._links?.sku?.id,
        storeId: offer._embedded?.seller?.id,
        description: product?.name,
        quantity: 1,
        condition: offer.condition,
      },
    ],
    qarvContext: getQarvContext(page ?? {}, session, configuration),
  }
  return dispatch(
    ask(ivuOrderCall, '', async () => {
      const { body } = await postJSON<WalletOrder>(configuration.endpoints.ivu, JSON.stringify(order))
      return body
    }),
  )
}
