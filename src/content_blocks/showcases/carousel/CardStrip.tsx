import { View, type StyleProp, type ViewStyle } from 'react-native'
import { BrandContainer } from '../../../brand_views'
import { type BlockConfigs } from '../../../content_engine'
import { BrandManager } from '../../../core/brand'
import { offerParameters, openers, useOpener, type Target } from '../../../core/links'
import { LongList } from '../../../design_kit'
import { screenWidth } from '../../../platform/screenSize'
import type { CarouselItem } from './useCarouselItems'
import { ZembaCarouselCard } from './ZembaCarouselCard'

/** The products as cards that lie over the section's frame; its action lists them all. */
export function CardStrip(props: CardStripProps) {
  const { items, shown, title, actionTitle, style, ignoreStyle, configs } = props
  const open = useOpener(configs)
  const width = screenWidth()
  const cards = shown.filter(({ type }) => type === 'zemba-product')
  if (!cards.length) return null
  function listAll() {
    const ids = items.flatMap(({ prodId }) => prodId ?? [])
    open({ leave: () => openers.openProductListDeepLink(BrandManager.brand, title, ids) })
  }
  return (
    <View>
      <BrandContainer
        title={title}
        actionTitle={actionTitle || 'ver mais'}
        onActionPress={listAll}
        style={[!title && { paddingTop: 10 }, style]}
        ignoreStyle={ignoreStyle}
      >
        <View style={{ height: 0.82 * width }} />
      </BrandContainer>
      <LongList
        horizontal
        data={cards}
        keyExtractor={({ prodId }, index) => `${prodId}-${index}`}
        renderItem={({ item }) => (
          <ZembaCarouselCard
            product={item}
            onPress={() => open(offerOf(item, configs?.brand), item.extraParams)}
          />
        )}
        showsHorizontalScrollIndicator={false}
        style={[strip, { width, height: 0.83 * width, bottom: ignoreStyle ? 60 : 80 }]}
        contentContainerStyle={{ paddingLeft: 12, paddingRight: 32 }}
      />
    </View>
  )
}
type CardStripProps = {
  items: CarouselItem[]
  /** Those of the items that get a card. */
  shown: CarouselItem[]
  title?: string
  actionTitle?: string
  configs?: BlockConfigs
  style?: StyleProp<ViewStyle>
  ignoreStyle?: boolean
}

/** The very offer that a card shows. */
function offerOf(item: CarouselItem, brand?: string): Target | undefined {
  return item.prodId ? { product: item.prodId, parameters: offerParameters(item), brand } : undefined
}

/** The height draws it over the frame, which is a raised card. */
const strip: ViewStyle = { position: 'absolute', elevation: 10 }
