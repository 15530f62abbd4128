import type { ReactElement } from 'react'
import { View } from 'react-native'
import { Banner, Carousel, DailyOfferList, Gallery, Grid } from '../../../content_blocks'
import { commonStyles, screenWidth } from '../../../content_engine'
import type { ComponentData } from '../../../core/api'
import { BrandManager } from '../../../core/brand'
import { navigationLook } from './navigationLook'
import type { Block, BlockPage } from './useBlockPage'

/** Draws a published component, or nothing where it lacks what the block shows. */
export type Draw = (block: Block, page: BlockPage) => ReactElement | null

/** Blocks that write dark texts on the page's ground bring a light one to a dark page. */
export const onLight = ({ theme }: BlockPage, block: ReactElement) =>
  theme ? <View style={{ backgroundColor: 'white' }}>{block}</View> : block

/** A published picture, between the margins of every block. */
export const picture = (item: ComponentData | undefined, { entry }: Block, { configs, press }: BlockPage) =>
  item ? (
    <View style={commonStyles.componentSpacing()}>
      <Banner item={item} hotsite={entry} configs={configs} onPress={press} />
    </View>
  ) : null

export const banner: Draw = (block, page) => picture(block.component.children?.[0], block, page)

export const gallery: Draw = ({ entry, component }, { configs, sellerId, press }) => {
  const slides = component.children?.slice(0, 8)
  if (!slides?.length) return null
  return (
    <Gallery
      hotsite={entry}
      galleryHeight={BrandManager.isTeka ? undefined : screenWidth() / 1.9}
      configs={configs}
      content={slides}
      sellerId={sellerId}
      onPress={press}
      screen="hotsite"
    />
  )
}

/** Published links as the pictures that their number and their editors ask for. */
export const navigation: Draw = (block, page) => {
  const { entry, component } = block
  const { screenProps, configs, press } = page
  const navigation = navigationLook(component)
  switch (navigation?.look) {
    case undefined:
      return null
    case 'banner':
      return banner(block, page)
    case 'gallery':
      return gallery(block, page)
    case 'offers':
      return <DailyOfferList screenProps={screenProps} configs={configs} offers={component.children ?? []} />
    case 'carousel': {
      const { title, items } = navigation
      return onLight(
        page,
        <Carousel title={title} items={items} hotsite={entry} configs={configs} onPress={press} />,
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
          hotsite={entry}
          configs={configs}
          onPress={press}
        />,
      )
    }
  }
}
