import type { ViewStyle } from 'react-native'
import { View } from '../../design_kit'
import { getColorImage } from '../../offers'
import { firstCapitalLetter } from '../../core/formats'
import { useFeature } from '../store/pageHooks'
import { isOnSale, type Sale } from '../store/choice/isOnSale'
import { VariationLabel } from './VariationLabel'
import { VariationOption } from './VariationOption'

/** The values of one variation type, to choose from. */
export function VariationGroup({ type, values, sale, onSelect }: VariationGroupProps) {
  const hidesUnavailable = useFeature('variationsUnavailable')
  const selected = values.find((value) => value === sale.selectedVars[type])
  const isUnavailable = (value: string) => !isOnSale(type, value, sale)
  const shown = hidesUnavailable ? values.filter((value) => !isUnavailable(value)) : values
  return (
    <View style={group}>
      <VariationLabel
        type={type}
        value={selected && firstCapitalLetter(selected.toLowerCase())}
        isUnavailable={Boolean(selected) && isUnavailable(selected ?? '')}
      />
      <View inline accessibilityRole="radiogroup" accessibilityLabel={type} style={options}>
        {shown.map((value) => (
          <VariationOption
            key={value}
            type={type}
            value={value}
            picture={getColorImage(sale.skus, { [type]: value })}
            isSelected={value === selected}
            isUnavailable={isUnavailable(value)}
            onPress={() => onSelect(value)}
          />
        ))}
      </View>
    </View>
  )
}
type VariationGroupProps = {
  type: string
  values: readonly string[]
  sale: Sale
  onSelect: (value: string) => void
}

const group: ViewStyle = { gap: 10, paddingBottom: 10 }
const options: ViewStyle = { flexWrap: 'wrap', gap: 10 }
