/*
 * Draws a warning with the given text, or nothing when there is none. For the default message
 * alone it adds a link that dispatches the freight request again for the same offer.
 */
import { Alert, Link } from '../../../design_kit'
import type { OfferRecord } from '../../../offers'
import { productsFromOffer } from '../../core/freight/freightLines'
import { MESSAGE } from '../../core/freight/freightMessages'
import { fetchFreight } from '../../store/actions/fetchFreight'
import { useCep } from '../../store/pageHooks'
import { usePageDispatch } from '../../store/usePageState'

/** What is to be known about an offer's quote. One that just didn't come can be asked for again. */
export function FreightMessage({ offer, message }: FreightMessageProps) {
  const dispatch = usePageDispatch()
  const cep = useCep()
  if (!message) return null
  // The text itself decides: any other message is shown without the link, as is the default one
  // while the postal code or the offer is missing.
  const canRetry = message === MESSAGE.DEFAULT.message && cep && offer
  const retry = () => canRetry && void dispatch(fetchFreight(cep, productsFromOffer(offer), true, offer.id))
  return (
    <Alert variant="warning" style={{ marginHorizontal: 15, marginBottom: 15 }}>
      {message} {canRetry && <Link onPress={retry}>Tentar novamente</Link>}
    </Alert>
  )
}
type FreightMessageProps = { offer?: OfferRecord; message?: string }
