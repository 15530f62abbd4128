/*
 * Combines the card of the day with the list of hot offers and decides which of the two leads to
 * all offers. useRunning redraws it as offers end, so the separator, the list and the card's foot
 * change without new data.
 */
import { View, type ViewStyle } from 'react-native'
import { PublicationLabel } from '../../content_engine'
import { carded } from '../home/frames'
import { DailyOfferCard } from './DailyOfferCard'
import type { HomeOffersProps } from './HomeOffers'
import { HotOffers } from './HotOffers'
import { useRunning } from './useRunning'

/** The offer of the day over those that end soon. When the last of them has ended, the first leads on by itself. */
export function Offers({ data, configs, item }: HomeOffersProps) {
  const { dailyOffer, hotOffers } = data ?? {}
  const running = useRunning(hotOffers?.productCells)
  const product = dailyOffer?.product
  // Returning before `carded` is called keeps an empty frame off the page.
  if (!product && !running.length) return null
  // The first list with entries wins. An empty one for the day's offer is passed over in favour of
  // the hot offers' ids, which `??` alone wouldn't do.
  const productIds = [dailyOffer?.productIds, hotOffers?.productIds].find((ids) => ids?.length)
  return carded(
    <>
      <PublicationLabel configs={configs} model={item} />
      {product && (
        <DailyOfferCard
          offer={dailyOffer}
          product={product}
          configs={configs}
          leadsOn={running.length === 0}
        />
      )}
      {product && running.length > 0 && <View style={separator} />}
      {running.length > 0 && (
        <HotOffers
          configs={configs}
          content={{ ...hotOffers, productCells: running }}
          allProducts={productIds ?? []}
          hasDailyOffer={Boolean(dailyOffer)}
        />
      )}
    </>,
  )
}

const separator: ViewStyle = { height: 2, backgroundColor: '#f4f4f4' }
