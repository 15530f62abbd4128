/*
 * Draws one radio option of the condition selector: a bar that is coloured and ticked when
 * selected, beside the condition's name and price. It holds no state; selection and price come
 * from the parent, and a press is reported through `onPress` only while the condition is sold.
 */
import type { ViewStyle } from 'react-native'
import { Svg, Text, Touchable, View } from '../../design_kit'
import { getConditionColor } from './optionColors'

/** A condition with its price. Without a price it is disabled: nobody sells the chosen variations in it. */
export function ConditionOption({ name, price, isSelected, onPress }: ConditionOptionProps) {
  const colour = getConditionColor(name)
  // Only undefined means that nobody sells it. An empty price still counts as sold: the option can
  // be pressed and shows "indisponível", whereas an unsold one shows "-".
  const isSold = price !== undefined
  return (
    <Touchable
      accessibilityRole="radio"
      accessibilityLabel={isSold ? undefined : `${name}, indisponível`}
      aria-checked={isSelected}
      aria-disabled={!isSold}
      onPress={isSold ? onPress : undefined}
      style={box}
    >
      <View style={[bar, isSelected && { backgroundColor: colour }]}>
        {isSelected && <Svg image="icon-check" width={13} height={8} fill="#fff" />}
      </View>
      <View>
        <Text strong={isSelected} style={{ fontSize: 13, color: isSelected ? colour : '#d6d6d6' }}>
          {name}
        </Text>
        <Text strong style={{ fontSize: 16 }}>
          {isSold ? price || 'indisponível' : '-'}
        </Text>
      </View>
    </Touchable>
  )
}
type ConditionOptionProps = { name: string; price?: string; isSelected: boolean; onPress: () => void }

/**
 * The clipping keeps the coloured bar, which fills the full height at the left edge, inside the
 * rounded corners.
 */
const box: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: 10,
  minWidth: 154,
  minHeight: 50,
  paddingRight: 10,
  borderWidth: 1,
  borderColor: '#ccc',
  borderRadius: 4,
  overflow: 'hidden',
}
const bar: ViewStyle = { width: 25, height: '100%', alignItems: 'center', justifyContent: 'center' }
