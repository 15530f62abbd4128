import { Image, View, type ImageStyle, type ViewStyle } from 'react-native'
import type { ProductCellRecord } from '../../../core/api'
import { BrandManager } from '../../../core/brand'
import { Text, Touchable } from '../../../design_kit'
import { VideoProductCard } from '../cards/VideoProductCard'

/** A product that a press chooses or leaves out, over the way to its page. */
export function ChoiceCard({ product, imageSize, isChosen, onChoose, onDetails }: ChoiceCardProps) {
  const { primary } = BrandManager.colors
  return (
    <View style={[card, { borderColor: isChosen ? 'black' : '#F0F0F0' }]}>
      <Touchable
        onPress={onChoose}
        accessibilityRole="checkbox"
        aria-checked={isChosen}
        accessibilityLabel={product.name}
        style={line}
      >
        {isChosen && <Image source={assets.checkmark} style={{ width: 20, height: 20 }} />}
        <Text size="xxs" color={isChosen ? 'dark' : 'default'}>
          {isChosen ? 'selecionado' : 'selecionar'}
        </Text>
      </Touchable>
      <VideoProductCard
        {...product}
        imageSize={imageSize}
        onPress={onChoose}
        carouselContainerStyle={{ flexGrow: 1 }}
      />
      <Touchable
        onPress={onDetails}
        accessibilityLabel={`ver detalhes: ${product.name}`}
        style={[line, { backgroundColor: '#F0F0F0' }]}
      >
        <Text size="xxs" color="primary">
          ver detalhes
        </Text>
        <Image source={assets.arrowBold} resizeMode="contain" style={[arrow, { tintColor: primary }]} />
      </Touchable>
    </View>
  )
}
type ChoiceCardProps = {
  product: ProductCellRecord
  imageSize: number
  isChosen: boolean
  onChoose: () => void
  onDetails: () => void
}

const card: ViewStyle = { flexGrow: 1, borderWidth: 1, borderRadius: 4, overflow: 'hidden' }
const line: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
  height: 32,
  gap: 6,
}
const arrow: ImageStyle = { width: 5, height: 10 }
