import type { StyleProp, ViewStyle } from 'react-native'
import { Alert } from '../../design_kit'
import type { OfferRecord } from '../../offers'
import { useCep } from '../store/pageHooks'
import { usePageDispatch } from '../store/usePageState'
import { RetryNotice } from '../shared/RetryNotice'
import { productsFromOffer } from './freightLines'
import { isOutage } from './freightMessages'
import { fetchFreight } from './fetchFreight'

/** The message about an offer's quote, with a retry when the service was unavailable. */
export function FreightMessage({ offer, message, style = around }: FreightMessageProps) {
  const dispatch = usePageDispatch()
  const cep = useCep()
  if (!message) return null
  if (!isOutage(message) || !cep || !offer)
    return (
      <Alert variant="warning" style={style}>
        {message}
      </Alert>
    )
  const retry = () => void dispatch(fetchFreight(cep, productsFromOffer(offer), true, offer.id))
  return (
    <RetryNotice style={style} onRetry={retry}>
      {message}
    </RetryNotice>
  )
}
type FreightMessageProps = { offer?: OfferRecord; message?: string; style?: StyleProp<ViewStyle> }

const around: ViewStyle = { marginHorizontal: 15, marginBottom: 15 }
