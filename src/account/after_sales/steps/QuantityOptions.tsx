/*
 * Draws the record's quantities as a row of square radio buttons that scrolls sideways when it is
 * too long. The chosen index comes from the store, but the tap goes to the parent, which decides
 * what a new quantity leads to.
 */
import { ScrollView, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../../brand_views'
import { BrandManager } from '../../../core/brand'
import { Touchable } from '../../../design_kit'
import type { QuantityOption } from '../AfterSalesRecord'
import { useAfterSales } from '../useAfterSales'
import { Step } from './Step'

/** The number of units that the request is about. */
export function QuantityOptions({ onPress }: QuantityOptionsProps) {
  const { record, quantity } = useAfterSales()
  const { quantityOptionsLabel, quantityOptions = [] } = record
  const { primary, primary_dark } = BrandManager.colors
  return (
    <Step title={quantityOptionsLabel}>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={[row, quantityOptions.length === 1 && alone]}
      >
        {quantityOptions.map((option, index) => {
          // This compares positions, not amounts: with index 1 stored, the second square is
          // highlighted whatever its `value` says.
          const isChosen = index === quantity.selectedIndex
          return (
            <Touchable
              key={index}
              role="radio"
              aria-checked={isChosen}
              onPress={() => onPress(option, index)}
              style={[square, isChosen && { borderColor: primary_dark, backgroundColor: primary }]}
            >
              <Text style={[number, isChosen && chosenNumber]}>{option.value}</Text>
            </Touchable>
          )
        })}
      </ScrollView>
    </Step>
  )
}
type QuantityOptionsProps = { onPress: (option: QuantityOption, index: number) => void }

/**
 * Ten squares take 10 × 44 + 9 × 8 = 512, wider than a typical phone, hence the scrolling.
 */
const row: ViewStyle = { gap: 8 }
/**
 * `flexGrow` stretches the content to the width of the scroll view; without it the content would
 * be as narrow as the lone square and centring would do nothing.
 */
const alone: ViewStyle = { flexGrow: 1, justifyContent: 'center' }
const square: ViewStyle = {
  width: 44,
  height: 44,
  alignItems: 'center',
  justifyContent: 'center',
  borderWidth: 1,
  borderColor: '#767676',
  borderRadius: 4,
  backgroundColor: '#dedede',
}
const number: TextStyle = { fontSize: 16, fontWeight: 'bold', color: '#333' }
const chosenNumber: TextStyle = { color: '#fff' }
