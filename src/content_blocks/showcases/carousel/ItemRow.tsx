import { View, type StyleProp, type ViewStyle } from 'react-native'
import { BrandContainer } from '../../../brand_views'
import { drawPublished, pageOf, within, type BlockProps } from '../../../content_engine'
import { useOpener } from '../../../core/links'
import { LongList } from '../../../design_kit'
import type { CarouselItem } from './useCarouselItems'

/** The items side by side, each drawn by its type. */
export function ItemRow({ items, title, style, ignoreStyle, cardLook, ...props }: ItemRowProps) {
  const open = useOpener(props.configs)
  /** Opens the link that an item comes with, else its product. */
  function press({ link, prodId, videoId, extraParams }: CarouselItem) {
    const product = prodId && !videoId ? { product: prodId, brand: props.configs?.brand } : undefined
    open(typeof link === 'string' ? { link } : product, extraParams, !videoId)
  }
  const page = { ...within(pageOf(props), 'strip'), press }
  return (
    <BrandContainer title={title} style={style} ignoreStyle={ignoreStyle}>
      <LongList
        horizontal
        data={items}
        keyExtractor={({ _id, prodId }, index) => `${_id ?? prodId}-${index}`}
        renderItem={({ item }) => drawPublished({ ...item, ...cardLook }, page) ?? unknown(item)}
        ItemSeparatorComponent={Gap}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={{ paddingHorizontal: 12, paddingBottom: 12 }}
      />
    </BrandContainer>
  )
}
type ItemRowProps = BlockProps & {
  items: CarouselItem[]
  title?: string
  style?: StyleProp<ViewStyle>
  ignoreStyle?: boolean
  /** How the cards of products are framed. */
  cardLook: { carouselContainerStyle?: StyleProp<ViewStyle>; showCellBackground?: boolean }
}
const Gap = () => <View style={{ width: 10 }} />

function unknown({ type }: CarouselItem) {
  console.warn(`ZembaCarousel não suporta ${type} como componente filho.`)
  return null
}
