import { submitCr, type OptIn } from '../../core/api'
import { refusalOf } from '../requests/refusal'
import { ask, whateverComes } from '../store/calls/ask'
import { requestCreator } from '../store/calls/requestCreator'
import { crCall, notifyMeCall, type Notice } from '../store/page/mailForms'
import type { PageThunk } from '../store/productState'

/** Requests an e-mail to the customer when a SKU is back in stock. */
export const fetchNotifyMe = requestCreator(
  notifyMeCall,
  ({ configuration, product }, { sku, name, email }: Notice) => ({
    url: configuration.endpoints.notifyMe,
    query: {
      IDPRODUCT: product?.id,
      SKU: sku,
      event_id: configuration.notifyMe.id,
      event_name: 'CR_AVISE_ME',
      mail: email,
      n: name,
      o: configuration.notifyMe.origin,
      opt: 'in',
      send_email: true,
    },
    read: () => ({ name, sku, email }),
  }),
)

/** Signs an e-mail address up for the newsletter. */
export const postCr =
  (url: string, parameters: OptIn): PageThunk =>
  (dispatch) => {
    async function send() {
      const { success } = await submitCr(url, parameters)
      if (!success) throw new Error('Required parameters "mail"')
    }
    const describe = (failure: unknown) => ({ error: refusalOf(failure).message })
    void whateverComes(dispatch(ask(crCall, '', send, { describe })))
  }
