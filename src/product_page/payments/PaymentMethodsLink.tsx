/*
 * Draws a row that, when pressed, dispatches a navigation to "parcelamento" with the offer, and
 * draws nothing without an offer.
 */
import type { OfferRecord } from '../../offers'
import { navigate } from '../store/navigation'
import { usePageDispatch } from '../store/usePageState'
import { ArrowLinkRow } from '../shared/ArrowLinkRow'
import { BrandLabel } from '../shared/BrandLabel'

/**
 * Serves both as the row's label and as the title passed on with the navigation.
 */
const title = 'Formas de pagamento'

/** Links to all payment plans of an offer. */
export function PaymentMethodsLink({ offer, productId }: { offer?: OfferRecord; productId: string }) {
  const dispatch = usePageDispatch()
  if (!offer) return null
  return (
    <ArrowLinkRow
      separator={false}
      onPress={() => dispatch(navigate('parcelamento', { productId, title, offer }))}
    >
      <BrandLabel>{title}</BrandLabel>
    </ArrowLinkRow>
  )
}
