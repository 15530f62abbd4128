/*
 * Renders content blocks whose pictures or products do not arrive, to show what remains of each.
 * Picture fields get the `missing` path, while product ids are `failing` or `waiting`, which the
 * labels pair with an absent product and one still loading. One list of items passes through the
 * slideshow, the picture row, the grids and the navigation blocks, so their results can be
 * compared.
 */
import {
  Banner,
  Carousel,
  Gallery,
  Grid,
  ImageCard,
  SellerHeader,
  ZembaGrid,
  ZembaMediaBanner,
  ZembaNavigationTabs,
  ZembaSelectShowcase,
} from '../../../src/content_blocks'
import { failing, waiting } from '../playStates'
import type { Specimens } from '../specimen'

const press = () => undefined
const missing = '/pictures/sem-figura'
/**
 * One title fills every text field, so a block has words to show whichever of these fields it
 * reads. The titles also serve as `_id`, so they have to differ from each other.
 */
const items = ['Celulares', 'TVs', 'Livros'].map((title) => ({
  _id: title,
  type: 'zemba-image',
  title,
  alternateText: title,
  linkName: title,
  titleBanner: title,
  small: missing,
  linkUrl: '/',
}))
/**
 * The two single spaces in the path sit where other banner paths carry their texts, which leaves
 * this banner without words.
 */
const card = {
  image: '/pictures/banner/300x400/c8312b/tv/ / .svg',
  footerTitle: 'ver mais TVs',
  textColor: 'white',
}

/**
 * The second `ZembaGrid` gets one failing and one waiting product, so both states stand in the
 * same grid.
 */
export const specimens: Specimens = {
  'slideshow without its products': (
    <Gallery hotsite={{}} content={[{ type: 'zemba-product', productId: failing }]} />
  ),
  'slideshow while it loads': (
    <Gallery hotsite={{}} content={[{ type: 'zemba-product', productId: waiting }]} />
  ),
  'slide without its picture': <Gallery hotsite={{}} content={items} />,
  'image card while it loads, and without its product': (
    <>
      <ImageCard style={{ width: 180, margin: 12 }} componentData={{ ...card, productId: waiting }} />
      <ImageCard style={{ width: 180, margin: 12 }} componentData={{ ...card, productId: failing }} />
    </>
  ),
  'picture row without pictures': (
    <Carousel componentData={{ children: items, showTitles: 'sim' }} onPress={press} />
  ),
  'grids without pictures': (
    <>
      <Grid items={items} numberOfColumns={3} onPress={press} />
      <ZembaGrid componentData={{ xs: 2, children: items }} />
      <ZembaGrid
        configs={{}}
        componentData={{
          xs: 2,
          children: [failing, waiting].map((productId) => ({ type: 'zemba-product', productId })),
        }}
      />
    </>
  ),
  'media banner with its texts alone': (
    <ZembaMediaBanner component={{ bannerTitle: 'Café', bgColor: '#f6efe8' }} />
  ),
  'banner without its picture': <Banner hotsite={{}} item={{ small: missing, link: '/' }} />,
  'seller without its logo': <SellerHeader name="Casa Moura" logo={missing} banner={missing} />,
  'navigation without pictures': (
    <>
      <ZembaSelectShowcase publicationTitle="Presentes">
        {[{ coverTitle: 'Para ela', children: items }]}
      </ZembaSelectShowcase>
      <ZembaNavigationTabs>
        {[{ tabText: 'Lojas', children: [{ type: 'zemba-navigation-tabs-list', children: items }] }]}
      </ZembaNavigationTabs>
    </>
  ),
}
