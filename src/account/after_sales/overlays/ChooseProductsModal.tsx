import { ScrollView, View, type TextStyle, type ViewStyle } from 'react-native'
import { useDispatch } from 'react-redux'
import { Text } from '../../../brand_views'
import { BrandManager } from '../../../core/brand'
import { Image, Svg, Touchable } from '../../../design_kit'
import { BrandText } from '../../text/BrandText'
import { plainText } from '../../text/brandMarks'
import type { Replacement, Variation } from '../AfterSalesRecord'
import { addChooseProduct, closeModalChooseProducts, removeChooseProduct } from '../afterSalesSlice'
import { addUnit, unitsOf } from '../chosenProducts'
import { useAfterSales } from '../useAfterSales'
import { CoveringCard } from './CoveringCard'

/** Lets the customer pick the products to get in exchange. */
export function ChooseProductsModal() {
  const { record, chooseProducts, quantity } = useAfterSales()
  const dispatch = useDispatch()
  const { primary } = BrandManager.colors
  return (
    <CoveringCard
      name={record.variationLabel}
      visible={chooseProducts.showModal}
      onBack={() => dispatch(closeModalChooseProducts())}
    >
      <BrandText
        content={`Quantidade selecionada para troca: ${quantity.quantity ?? ''}`}
        fontType="bold"
        style={{ fontSize: 15, color: primary }}
      />
      <ScrollView style={fill}>
        {record.variationOptions?.map((variation, index) => (
          <View key={`${variation.id}-${index}`}>
            <View style={[strip, { backgroundColor: primary }]}>
              <BrandText content={variation.label} fontType="bold" style={stripText} />
            </View>
            {variation.secondaryVariationOptions?.map((option) => (
              <ReplacementRow key={option.skuId} variation={variation} option={option} />
            ))}
          </View>
        ))}
      </ScrollView>
    </CoveringCard>
  )
}

function ReplacementRow({ variation, option }: { variation: Variation; option: Replacement }) {
  const { chooseProducts, quantity } = useAfterSales()
  const dispatch = useDispatch()
  const { img, label = '', stock, skuId } = option
  const name = plainText(`${label}, ${variation.label ?? ''}`, BrandManager.brand)
  const units = unitsOf(chooseProducts, skuId)
  const isFull = addUnit(chooseProducts, variation, option, quantity.quantity) === chooseProducts
  return (
    <View style={row}>
      <Image src={img} style={picture} />
      <BrandText content={label} style={words} />
      <View style={column}>
        <View style={counter}>
          <Touchable
            aria-label={`menos ${name}`}
            aria-disabled={!units}
            onPress={() => dispatch(removeChooseProduct(variation, option))}
            style={sign}
          >
            <Svg image="icon-minus" width={14} height={14} fill={units ? '#505050' : '#c4c4c4'} />
          </Touchable>
          <View style={box}>
            <Text style={count}>{units}</Text>
          </View>
          <Touchable
            aria-label={`mais ${name}`}
            aria-disabled={isFull}
            onPress={() => dispatch(addChooseProduct(variation, option))}
            style={sign}
          >
            <Svg image="icon-plus" width={14} height={14} fill={isFull ? '#c4c4c4' : '#505050'} />
          </Touchable>
        </View>
        {stock !== undefined && <BrandText content={`Em estoque: ${stock}`} style={small} />}
      </View>
    </View>
  )
}

const fill: ViewStyle = { flex: 1 }
const strip: ViewStyle = { paddingHorizontal: 12, paddingVertical: 8 }
const stripText: TextStyle = { fontSize: 14, color: '#fff' }
const row: ViewStyle = { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 8 }
const picture = { width: 48, height: 48 }
const words: TextStyle = { flex: 1, fontSize: 14, lineHeight: 19, color: '#333' }
const column: ViewStyle = { alignItems: 'center' }
const counter: ViewStyle = { flexDirection: 'row', alignItems: 'center' }
const sign: ViewStyle = { width: 40, height: 44, alignItems: 'center', justifyContent: 'center' }
const box: ViewStyle = {
  width: 32,
  height: 32,
  alignItems: 'center',
  justifyContent: 'center',
  borderWidth: 1,
  borderColor: '#dedede',
  borderRadius: 4,
}
const count: TextStyle = { fontSize: 15, color: '#333' }
const small: TextStyle = { fontSize: 12, color: '#666' }
