/*
 * Shows one offer with its seller, price, installment plan, delivery and buy button. The freight
 * result drives the lower half: a default option fills OfferDelivery, and without one the freight
 * message appears instead.
 */
import type { ViewStyle } from 'react-native'
import { formatMoney, Text, View } from '../../design_kit'
import { getSellerName, type OfferRecord } from '../../offers'
import { useConfiguration } from '../store/pageHooks'
import { hasPrime } from '../product/stamps'
import { BuyButton } from '../purchase/BuyButton'
import { PrimeSeal } from '../shared/PrimeSeal'
import { FreightMessage } from '../freight/FreightMessage'
import { useFreight } from '../freight/useFreight'
import { planText } from './listedOffers'
import { OfferDelivery } from './OfferDelivery'
import { OfferSeller } from './OfferSeller'

/** A seller's offer. A used product can be bought only once its delivery is quoted. */
export function OfferRow({ offer, productId }: { offer: OfferRecord; productId: string }) {
  // There may be no freight result yet, and the empty object then leaves both quote and message
  // undefined.
  const { options: quote, message } = useFreight(offer) ?? {}
  // Only the default option counts. A quote that has options but no default is treated here like
  // no quote, so the message shows and a used offer has no buy button.
  const delivery = quote?.options?.find((option) => option.default)
  const plan = planText(offer)
  const isUsed = offer.condition === 'USED'
  const configuration = useConfiguration()
  // Used only for the button's spoken label, which is left out when the name is empty.
  const seller = getSellerName({ configuration, seller: offer._embedded?.seller })
  return (
    <View style={row}>
      <View inline style={parts}>
        <OfferSeller offer={offer} />
        <View style={sale}>
          <View inline style={price}>
            <Text>
              <Text strong>Preço: </Text>
              {formatMoney(offer.salesPrice)}
            </Text>
            {hasPrime(offer.stamps?.freight) && <PrimeSeal width={50} height={16} />}
          </View>
          {plan && <Text size="xs">{plan}</Text>}
          <OfferDelivery productId={productId} offer={offer} option={delivery} />
        </View>
      </View>
      {!delivery && <FreightMessage offer={offer} message={message} style={null} />}
      {(!isUsed || delivery?.formattedTotalPrice) && (
        <BuyButton offer={offer} productId={productId} aria-label={seller && `comprar de ${seller}`} />
      )}
    </View>
  )
}

const row: ViewStyle = { gap: 12 }
const parts: ViewStyle = { alignItems: 'center', gap: 12 }
/**
 * Takes flex 2 against the flex 1 of OfferSeller's column, so the width is shared about two to
 * one.
 */
const sale: ViewStyle = { flex: 2, gap: 3 }
const price: ViewStyle = { alignItems: 'center', gap: 6 }
