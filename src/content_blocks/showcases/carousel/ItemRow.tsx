import type { ReactElement } from 'react'
import { FlatList, View, type StyleProp, type ViewStyle } from 'react-native'
import { BrandContainer } from '../../../brand_views'
import { screenWidth, type BlockConfigs } from '../../../content_engine'
import type { Opener } from '../../../listing'
import { TvShow, type TvShowProps } from '../../video/cards/TvShow'
import { VideoCarouselItem, type VideoCarouselItemProps } from '../../video/cards/VideoCarouselItem'
import { VideoProductCard } from '../../video/cards/VideoProductCard'
import { openProduct, openShow, openVideo } from './openItem'
import type { CarouselItem } from './useCarouselItems'

/** The items side by side, each drawn by its type. */
export function ItemRow(props: ItemRowProps) {
  const { items, title, style, ignoreStyle } = props
  return (
    <BrandContainer title={title} style={style} ignoreStyle={ignoreStyle}>
      <FlatList
        horizontal
        data={items}
        keyExtractor={({ _id, prodId }, index) => `${_id ?? prodId}-${index}`}
        renderItem={({ item }) => drawings.get(item.type ?? '')?.(item, props) ?? unknown(item)}
        ItemSeparatorComponent={Gap}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={{ paddingHorizontal: 12, paddingBottom: 12 }}
      />
    </BrandContainer>
  )
}
type ItemRowProps = {
  items: CarouselItem[]
  title?: string
  configs?: BlockConfigs
  opener: Opener
  sellerId?: string
  style?: StyleProp<ViewStyle>
  ignoreStyle?: boolean
  cellStyle?: StyleProp<ViewStyle>
  showCellBackground?: boolean
}

const Gap = () => <View style={{ width: 10 }} />

type Draw = (item: CarouselItem, row: ItemRowProps) => ReactElement
const drawings = new Map<string, Draw>([
  [
    'tvshow',
    (item, { configs, sellerId }) => (
      <TvShow item={item as TvShowProps['item']} onPress={() => openShow(item, configs, sellerId)} />
    ),
  ],
  [
    'zemba-product',
    (item, { configs, opener, cellStyle, showCellBackground }) => (
      <VideoProductCard
        {...item}
        imageSize={screenWidth() / 2.75}
        onPress={() => openProduct(item, opener, configs)}
        carouselContainerStyle={cellStyle}
        showCellBackground={showCellBackground}
      />
    ),
  ],
  [
    'zemba-carousel-video-item',
    (item, { configs, opener }) => (
      <VideoCarouselItem
        item={item as VideoCarouselItemProps['item']}
        onPress={() => item.videoId && openVideo(item.videoId, opener, configs)}
      />
    ),
  ],
])

function unknown({ type }: CarouselItem) {
  console.warn(`ZembaCarousel não suporta ${type} como componente filho.`)
  return null
}
