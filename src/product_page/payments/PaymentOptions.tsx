/*
 * Turns the offer, the configuration, a cookie and the visitor's query into sentences, and lists
 * them with icons between two separators. The promotional prices are computed first, because
 * `paymentLines` compares against them to leave out or reword a price. A `PaymentLine` without
 * words shows nothing, so the list needs no conditions here.
 */
import type { ViewStyle } from 'react-native'
import { Separator, View } from '../../design_kit'
import type { OfferRecord } from '../../offers'
import { useConfiguration, useCookie } from '../store/pageHooks'
import { useChoice } from '../store/productHooks'
import { promotionalPrices } from '../prices/promotionalPrices'
import { CashbackInfo } from './CashbackInfo'
import { PaymentLine } from './PaymentLine'
import { paymentLines } from './paymentLines'

/** The payment methods worth advertising, below the offer's price. */
export function PaymentOptions({ offer, productId }: { offer?: OfferRecord; productId: string }) {
  const configuration = useConfiguration()
  const finance = useCookie('c_finance')
  const { query } = useChoice(productId)
  // Stands after the hooks, since React needs them to run in the same order at each render, with
  // or without an offer.
  if (!offer) return null
  const promotional = promotionalPrices(offer, query, configuration)
  const { slip, card, brandCard } = paymentLines({ offer, configuration, finance, promotional })
  return (
    <View>
      <Separator />
      <View style={lines}>
        <PaymentLine icon={{ image: 'icon-bank-slip', width: 25, height: 22 }} words={slip} />
        <CashbackInfo offer={offer} />
        <PaymentLine icon={{ image: 'icon-credit-card', width: 30, height: 22 }} words={card} />
        <PaymentLine icon={{ image: 'icon-brand-card', width: 30, height: 22 }} words={brandCard} />
      </View>
      <Separator spacing={null} style={{ marginTop: 15 }} />
    </View>
  )
}

const lines: ViewStyle = { gap: 12 }
