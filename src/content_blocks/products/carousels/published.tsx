/*
 * Declares two kinds of published block, hot offers and recommendations, each with one look for a
 * page and one for the home. On a page the data end in a carousel, and a press comes back as a
 * product id that is opened with the page's seller. On the home, hot offers name their own loader,
 * while recommendations only draw the data handed to them.
 */
import { publishedType, textsOf, type PublishedItem, type PublishedPage } from '../../../content_engine'
import { soldBy, useOpener } from '../../../core/links'
import { pfmParams } from '../../../core/tracking'
import type { HotsiteEntry } from '../../../listing'
import { faded, spacing } from '../../home/frames'
import { drawOffers } from '../../offers/drawOffers'
import { loadOffers } from '../../offers/loadOffers'
import { Recommendation, type RecommendedProducts } from '../../recommended/Recommendation'
import { LastViewed } from '../last_viewed/LastViewed'
import { HotOffersCarousel } from './HotOffersCarousel'
import { RecommendationsCarousel } from './RecommendationsCarousel'
import { tileSize } from './TileStrip'

/** Opens a product, sold by the page's seller where it has one. */
function useProductOpener({ configs, sellerId }: PublishedPage) {
  // This makes the function a hook as well: call it at the top of a component, and use the
  // function it returns in press handlers.
  const open = useOpener(configs)
  return (product: string, parameters?: string[]) => open(soldBy(sellerId, { product, parameters }))
}

/** What editors put on offer, and on the home the offer of the day with it. */
export const hotOffers = publishedType({
  // No children, or an empty list, gives undefined instead of a block without offers. Otherwise
  // the children and finalDate end up side by side, in the shape that HotOffers takes as props.
  read: (component) =>
    component.children?.length
      ? { offers: component.children, ...textsOf(component, 'finalDate') }
      : undefined,
  looks: { page: (offers, page) => <HotOffers {...offers} page={page} /> },
  home: {
    load: (component, configs) => loadOffers(component, configs),
    look: drawOffers,
  },
})

function HotOffers({ offers, finalDate, page }: HotOffersProps) {
  const open = useProductOpener(page)
  return (
    <HotOffersCarousel
      offers={offers}
      productImageSize={tileSize()}
      finalDate={finalDate}
      hotsite={page.publication}
      configs={page.configs}
      onPress={({ prodId }) => open(prodId)}
    />
  )
}
type HotOffersProps = { offers: PublishedItem[]; finalDate?: string; page: PublishedPage }

/** Shelves that the recommendation vendor fills; the home loads them all at once. */
export const recommendations = publishedType({
  looks: {
    // The component is ignored, because the products hang on the publication itself. The check
    // comes before the element is made, so an entry without products draws nothing.
    page(_component, page) {
      const entry: HotsiteEntry = page.publication
      return entry.recommendations?.products?.length ? <Recommendations entry={entry} page={page} /> : null
    },
  },
  home: {
    // The empty check comes first and covers both looks. After it, the type last-viewed gets the
    // line of time, and every other type gets the common shelf.
    look(data: RecommendedProducts | undefined, { model: item, configs }) {
      if (!data?.productCells?.length) return null
      if (item.type !== 'last-viewed') return faded(<Recommendation data={data} style={spacing} />)
      return faded(<LastViewed data={data} configs={configs} style={spacing} />)
    },
  },
})

/**
 * A component of its own, so that the opener hook has a place to run.
 */
function Recommendations({ entry, page }: { entry: HotsiteEntry; page: PublishedPage }) {
  const open = useProductOpener(page)
  // Both go into the tracking parameters of a press, with the tile's position counted from 0.
  const { strategyMessage, placement } = textsOf(entry)
  return (
    <RecommendationsCarousel
      screenProps={{ configs: page.configs }}
      recommendations={entry.recommendations ?? {}}
      hotsite={entry}
      configs={page.configs}
      productImageSize={tileSize()}
      onPress={({ prodId }, position) =>
        open(prodId, pfmParams(strategyMessage, 'Home', placement, position, 'Recomendacao'))
      }
    />
  )
}
