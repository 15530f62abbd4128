/*
 * Draws published navigations in each place where they can appear. On a page, navigationLook
 * chooses between banner, slideshow, carousels, offers and grid, and the matching component
 * receives the page's configs and press handler. Within a grid or a tab that choice is skipped and
 * the links are always laid out as a grid. The exported value binds these drawings to their
 * places, along with one for the home screen.
 */
import { publishedType, type PublishedItem, type PublishedPage } from '../../../content_engine'
import { getNestedItems } from '../../../core/formats'
import { HotsiteService } from '../../../listing'
import { screenWidth } from '../../../platform/screenSize'
import { faded } from '../../home/frames'
import { banner } from '../../media/banner/published'
import { Carousel } from '../../media/Carousel'
import { slideshow } from '../../media/gallery/published'
import { onLight } from '../../parts/onLight'
import { DailyOfferList } from '../../products/DailyOfferList'
import { ProductsCarousel } from '../../products/carousels/ProductsCarousel'
import { tileSize } from '../../products/carousels/TileStrip'
import { pressedProduct } from '../../products/pressedProduct'
import type { GridModel } from '../grid/toZembaGridModel'
import { ZembaGrid } from '../grid/ZembaGrid'
import { Grid } from '../Grid'
import { navigationLook } from './navigationLook'

/** Published links as the pictures that their number and their editors ask for. */
function onPage(component: PublishedItem, page: PublishedPage) {
  const { configs, press, publication } = page
  const navigation = navigationLook(component)
  switch (navigation?.look) {
    case undefined:
      return null
    // The banner and the slideshow read the published component themselves, so it is passed on
    // whole, without the items found by navigationLook.
    case 'banner':
      return banner.draw(component, page)
    case 'gallery':
      return slideshow.draw(component, page)
    case 'offers':
      return <DailyOfferList screenProps={{ configs }} configs={configs} offers={navigation.items} />
    case 'products': {
      const { title, items } = navigation
      // The carousel hands back its own cell, so pressedProduct combines it with the items to make
      // what the page's press expects.
      return (
        <ProductsCarousel
          title={title}
          items={items}
          productImageSize={tileSize()}
          onPress={(cell) => press(pressedProduct(cell, items))}
        />
      )
    }
    case 'carousel': {
      const { title, items } = navigation
      return onLight(
        page,
        <Carousel title={title} items={items} hotsite={publication} configs={configs} onPress={press} />,
      )
    }
    case 'grid': {
      const { title, items, columns } = navigation
      return onLight(
        page,
        <Grid
          title={title}
          items={items}
          numberOfColumns={columns}
          hotsite={publication}
          configs={configs}
          onPress={press}
        />,
      )
    }
  }
}

/** Columns of its own within the cell. */
function inGrid(
  component: PublishedItem,
  { width = screenWidth(), configs, publication, press }: PublishedPage,
) {
  // The model is taken apart to add the width to its content. A cell passes its own width; only
  // when that is undefined does the screen's width stand in.
  const { content, ...model } = HotsiteService.setupZembaNavigation(component)
  const data = { ...model, content: { ...content, width } }
  return <ZembaGrid data={data} configs={configs} publicationData={publication} onPress={press} />
}

function inTab(component: PublishedItem, { configs, publication, press }: PublishedPage) {
  // Without nested items the tab draws a grid over an empty list.
  const items = getNestedItems({ component }) ?? []
  return (
    <Grid
      items={items}
      numberOfColumns={columnsFor(items.length)}
      hotsite={publication}
      configs={configs}
      onPress={press}
      noGlobalStyle
    />
  )
}
/**
 * Three and six links stand in three columns, one or two in a single column, four or five in two.
 */
const columnsFor = (count: number) => (count % 3 === 0 ? 3 : count <= 2 ? 1 : 2)

/**
 * On the home screen the model's data is drawn as it is, so it must already have the shape of a
 * GridModel; no conversion happens here.
 */
export const navigation = publishedType({
  looks: { page: onPage, grid: inGrid, tab: inTab },
  home: {
    look: (_content, { model, configs }) =>
      faded(<ZembaGrid data={model.data as GridModel} configs={configs} item={model} />),
  },
})
