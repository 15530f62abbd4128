import { Card } from '../../design_kit'
import { useConfiguration, useIsPrime } from '../store/pageHooks'
import { useMainOffer, useProduct, useIsKelmStoreBuybox } from '../store/productHooks'
import { isFreightEnabled } from './freightRequest'
import { useFreight } from './useFreight'
import { FreightAddress } from './FreightAddress'
import { FreightMessage } from './FreightMessage'
import { FreightOptionsTable } from './FreightOptionsTable'
import { useKeepQuoted } from './useKeepQuoted'

/** What the delivery of the offer costs, and how long it takes. */
export function FreightCalculator({ productId }: { productId: string }) {
  const configuration = useConfiguration()
  const { offer } = useMainOffer(productId)
  const isOfStores = useIsKelmStoreBuybox(productId)
  const isDigital = useProduct(productId)?.digital
  const isShown = !isOfStores && !isDigital && isFreightEnabled(offer, configuration)
  // The key remounts the panel when a subscriber logs in, which requests a new quote.
  const customer = useIsPrime() ? 'subscriber' : 'other'
  return isShown ? <FreightPanel key={customer} productId={productId} /> : null
}

function FreightPanel({ productId }: { productId: string }) {
  const { offer } = useMainOffer(productId)
  const freight = useFreight(offer)
  useKeepQuoted(productId)
  return (
    <Card>
      <FreightAddress productId={productId} freight={freight} />
      <FreightMessage offer={offer} message={freight?.message} />
      <FreightOptionsTable productId={productId} options={freight?.options?.options} />
    </Card>
  )
}
