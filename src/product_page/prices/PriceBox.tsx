/*
 * Turns the result of choosePrice into what the customer sees: nothing, an unavailability message,
 * the lowest price, or an offer's price in its promotional or standard form. The hooks run before
 * the first early return, since React needs the same hook order on each render.
 */
import { Text } from '../../design_kit'
import type { OfferRecord } from '../../offers'
import { useConfiguration } from '../store/pageHooks'
import { useChoice, useOffers } from '../store/productHooks'
import { unavailableText } from './unavailableText'
import { choosePrice } from './choosePrice'
import { FromPrice, PromotionalPrice, StandardPrice } from './prices'
import { promotionalPrices } from './promotionalPrices'

/** The price of an offer or, without one, the product's lowest price. */
export function PriceBox({ offer, pickUpStoreOffer, productId }: PriceBoxProps) {
  const configuration = useConfiguration()
  const { skus, selectedVars, query } = useChoice(productId)
  const offers = useOffers(productId)
  const shown = choosePrice({ offer, pickUpStoreOffer, offers, skus, selectedVars })
  if (!shown) return null
  if (shown === 'unavailable')
    return (
      <Text size="md" textAlign="center">
        {unavailableText(selectedVars)}
      </Text>
    )
  if ('from' in shown) return <FromPrice price={shown.from} />
  // A store offer skips the promotional lookup and gets StandardPrice, even for a visitor whose
  // query would otherwise bring promotional prices.
  const promotional = shown.isStoreOffer ? undefined : promotionalPrices(shown.offer, query, configuration)
  return promotional ? (
    <PromotionalPrice offer={shown.offer} prices={promotional} />
  ) : (
    <StandardPrice offer={shown.offer} />
  )
}
type PriceBoxProps = { offer?: OfferRecord; pickUpStoreOffer?: OfferRecord; productId: string }
