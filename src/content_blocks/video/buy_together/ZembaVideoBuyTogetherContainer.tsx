import { FlatList, Image, View, type ImageStyle, type ViewStyle } from 'react-native'
import { BrandContainer } from '../../../brand_views'
import { type BlockConfigs, type PublishedItem } from '../../../content_engine'
import { BrandManager } from '../../../core/brand'
import { soldBy, useOpener } from '../../../core/links'
import { Text, Title, Touchable } from '../../../design_kit'
import { screenHeight, screenWidth } from '../../../platform/screenSize'
import { HighRoom } from '../../parts/Room'
import { YoutubeVideoPlayer } from '../YoutubeVideoPlayer'
import { BuyBox } from './BuyBox'
import { ChoiceCard } from './ChoiceCard'
import { useBuyTogether } from './useBuyTogether'

/** A video over the products that it shows, which go into the basket together. */
export function ZembaVideoBuyTogetherContainer(props: ZembaVideoBuyTogetherProps) {
  const { children, showcaseTitle, videoUrl, productListTitle, sellerId, configs, screen = '' } = props
  const brand = configs?.brand || BrandManager.brand
  const { loading, products, chosen, sending, toggle, buy } = useBuyTogether(children, brand, screen)
  const open = useOpener(configs)
  // Under the video stand the products and what they cost together.
  if (loading) return <HighRoom height={screenHeight() / 3.3 + 500} />
  if (products.length < 2) return null
  const width = screenWidth()
  return (
    <View style={{ marginVertical: 12 }}>
      <BrandContainer
        title={showcaseTitle}
        innerContainerType="card"
        cardElevated
        style={{ marginHorizontal: 12 }}
      >
        <YoutubeVideoPlayer videoURL={videoUrl} width={width - 24} configs={configs} />
        <Description {...props} disabled={sending} />
        {productListTitle && (
          <View style={sides}>
            <Title size="md">{productListTitle}</Title>
          </View>
        )}
        <FlatList
          horizontal
          data={products}
          keyExtractor={({ prodId }, index) => `${prodId}-${index}`}
          renderItem={({ item }) => (
            <ChoiceCard
              product={item}
              imageSize={products.length === 2 ? width / 2 - 50 : width / 3.5}
              isChosen={chosen.includes(item)}
              onChoose={() => toggle(item)}
              onDetails={() => !sending && open(soldBy(sellerId, { product: item.prodId, brand }))}
            />
          )}
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={{ paddingTop: 12, paddingHorizontal: 10, gap: 10 }}
        />
        <BuyBox products={chosen} sending={sending} onPress={buy} />
      </BrandContainer>
    </View>
  )
}
type ZembaVideoBuyTogetherProps = {
  children?: PublishedItem[]
  showcaseTitle?: string
  videoUrl?: string
  videoDescription?: string
  descriptionUrl?: string
  descriptionLinkTitle?: string
  productListTitle?: string
  /** Goes along to the products' pages. */
  sellerId?: string
  configs?: BlockConfigs
  /** Whose settings the services read; without it those that all screens share. */
  screen?: string
}

/** A few words on the video, and a link to more. */
function Description(props: ZembaVideoBuyTogetherProps & { disabled: boolean }) {
  const { videoDescription, descriptionUrl, descriptionLinkTitle, disabled } = props
  const { primary } = BrandManager.colors
  const open = useOpener()
  return (
    <View style={sides}>
      {videoDescription && (
        <Text size="xs" style={{ marginTop: 12 }}>
          {videoDescription}
        </Text>
      )}
      {descriptionUrl && descriptionLinkTitle && (
        <Touchable onPress={() => !disabled && open({ deeplink: descriptionUrl })} style={link}>
          <Text strong size="xs" color="primary">
            {descriptionLinkTitle}
          </Text>
          <Image source={assets.arrowBold} resizeMode="contain" style={[arrow, { tintColor: primary }]} />
        </Touchable>
      )}
    </View>
  )
}

const sides: ViewStyle = { paddingHorizontal: 24 }
const link: ViewStyle = { flexDirection: 'row', alignItems: 'center', paddingVertical: 12 }
const arrow: ImageStyle = { width: 6, height: 12, marginLeft: 8 }
