/*
 * Chooses between two sources for one banner. A featured offer handed in is drawn at once, without
 * others; otherwise PublishedOffer loads the offers of the screen and passes on the featured one,
 * some others and the helper. Both ways end in Framed, which draws nothing without an offer and
 * adds the editors' explanation only on the home screen.
 */
import { View } from 'react-native'
import { BrandContainer } from '../../../brand_views'
import type { Publication } from '../../../core/api'
import type { KelmOfferRecord } from '../KelmOfferRecord'
import { fetchAllOffers } from '../KelmOffersAnswer'
import { useOfferAnswer } from '../useOfferAnswer'
import { KelmOfferBannerView } from './KelmOfferBannerView'
import { OfferHelperPublication } from './OfferHelperPublication'

/** The featured offer as a green banner. Where editors publish it, it loads the offer itself, and a few more. */
export function KelmOffer({ featuredOffer, screenName = 'home' }: KelmOfferProps) {
  return featuredOffer ? (
    <Framed offer={featuredOffer} screen={screenName} />
  ) : (
    <PublishedOffer screen={screenName} />
  )
}
type KelmOfferProps = { featuredOffer?: KelmOfferRecord; screenName?: string }

function PublishedOffer({ screen }: { screen: string }) {
  const { state } = useOfferAnswer(() => fetchAllOffers(screen))
  if (state.status !== 'ready') return null
  const { featuredOffer, aggregation, helper } = state.data.answer
  // The cut to three comes first, then categories without a product drop out: a, an empty one, b
  // and c give the first offers of a and b.
  const others = aggregation.slice(0, 3).flatMap(({ products }) => products[0] ?? [])
  return <Framed offer={featuredOffer} others={others} helper={helper} screen={screen} />
}

function Framed({ offer, others, helper, screen }: FramedProps) {
  if (!offer) return null
  return (
    <View style={{ marginBottom: 20 }}>
      <BrandContainer>
        <KelmOfferBannerView featuredOffer={offer} otherOffers={others} screen={screen} />
        {screen === 'home' && <OfferHelperPublication screenName={screen} inTime={helper} onBanner />}
      </BrandContainer>
    </View>
  )
}
type FramedProps = {
  offer?: KelmOfferRecord
  others?: KelmOfferRecord[]
  /**
   * Null means that there is known to be nothing; undefined makes OfferHelperPublication load it
   * itself.
   */
  helper?: Publication | null
  screen: string
}
