/*
 * Turns the answer into a flat array of rows, each a key with a finished element, and gives that
 * to one long list. The order of the array is the order on the page: published banner, featured
 * offer, categories, survey. A part with nothing to show leaves no row. Within a category the
 * offers lie side by side in a carousel of their own.
 */
import type { ReactElement } from 'react'
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../../brand_views'
import { Banner, NetPromoterScoreWrapper } from '../../../content_blocks'
import { PreviewCarousel, type BlockConfigs } from '../../../content_engine'
import { BrandManager } from '../../../core/brand'
import { LongList } from '../../../design_kit'
import { raised } from '../../../platform/raised'
import { KelmOffer } from '../banner/KelmOffer'
import { OfferHelperPublication } from '../banner/OfferHelperPublication'
import { KelmOfferCard } from '../cards/KelmOfferCard'
import type { KelmOffersAnswer } from '../KelmOffersAnswer'
import { publishedBanner } from './publishedBanner'

type Row = { key: string; element: ReactElement }

/** What editors publish, the featured offer, the others by category, and the survey. */
export function OfferList({ answer, configs }: OfferListProps) {
  const { tessik, helper, featuredOffer, aggregation } = answer
  const banner = publishedBanner(tessik)
  // Gives one row or none, so the spreads below drop a missing part without leaving an empty item
  // in the list.
  const row = (key: string, element: ReactElement | null | false | undefined): Row[] =>
    element ? [{ key, element }] : []
  // The helper publication sits inside the banner's row, so without a banner it doesn't show
  // either. Two categories named "cozinha" get the keys "category cozinha 0" and "category cozinha
  // 1", and removing one of another name changes neither. The place is found by identity, so the
  // category must be an object of the same array.
  const rows = [
    ...row(
      'published',
      banner && (
        <View style={{ margin: 10, marginBottom: 0 }}>
          <Banner item={banner.item} configs={configs} flexTessikModel={banner.model} />
          <OfferHelperPublication screenName="kelm" inTime={helper} />
        </View>
      ),
    ),
    ...row(
      'featured',
      featuredOffer && (
        <View style={{ marginTop: 20 }}>
          <KelmOffer screenName="kelm" featuredOffer={featuredOffer} />
        </View>
      ),
    ),
    ...aggregation.flatMap((category, index) =>
      row(`category ${placeOf(category, aggregation)}`, <Category category={category} isFirst={!index} />),
    ),
    ...row('survey', <NetPromoterScoreWrapper screen="kelm" style={surveyCard} />),
  ]
  // The key is also the item type, so no row shares its type with another, and a list that
  // recycles views by type won't put one part into the view of another.
  return (
    <LongList
      testID="store-offers"
      data={rows}
      keyExtractor={({ key }) => key}
      getItemType={({ key }) => key}
      renderItem={({ item }) => item.element}
      style={{ backgroundColor: BrandManager.colors.lighterGray }}
    />
  )
}
type OfferListProps = { answer: KelmOffersAnswer; configs: BlockConfigs }

type OfferCategory = KelmOffersAnswer['aggregation'][number]
type CategoryProps = { category: OfferCategory; isFirst: boolean }

/** Keys that stay the same when other categories come or go, also where two have the same name. */
const placeOf = (category: OfferCategory, all: OfferCategory[]) =>
  `${category.name} ${all.filter(({ name }) => name === category.name).indexOf(category)}`

/**
 * The first category stands 30 below what comes before it; each later one relies on the bottom
 * margin of 25 of its predecessor.
 */
const Category = ({ category: { name, products }, isFirst }: CategoryProps) => (
  <View style={{ marginTop: isFirst ? 30 : 0, marginBottom: 25 }}>
    <Text accessibilityRole="header" style={[heading, { fontSize: BrandManager.font.size.xl }]}>
      {name}
    </Text>
    <PreviewCarousel
      items={products}
      renderItem={(offer) => <KelmOfferCard key={offer.code} {...offer} />}
      slideWidth={75}
      activeSlideAlignment="start"
      showPagination={false}
    />
  </View>
)

const heading: TextStyle = { marginLeft: 30, marginBottom: 10, fontWeight: 'bold', color: 'black' }
const surveyCard: ViewStyle = {
  marginHorizontal: 15,
  marginVertical: 7.5,
  backgroundColor: 'white',
  ...raised(2),
}
