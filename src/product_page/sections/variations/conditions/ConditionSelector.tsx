/*
 * Collects the conditions found among the sale's offers and draws one radio option for each, with
 * its price. A press dispatches a navigation with the new condition; the mark and the text below
 * follow sale.condition, not a state of their own.
 */
import type { ViewStyle } from 'react-native'
import { Separator, Text, View } from '../../../../design_kit'
import { navigateUpdate } from '../../../store/navigation'
import { usePageDispatch } from '../../../store/usePageState'
import type { Sale } from '../isOnSale'
import { ConditionOption } from './ConditionOption'
import { conditionName, priceIn } from './conditionTexts'

/** Where the customer chooses between new, repackaged and used pieces, each with its price. */
export function ConditionSelector({ sale }: { sale: Sale }) {
  const dispatch = usePageDispatch()
  // Offers without a condition add nothing, and duplicates fall together in the order first met:
  // used, new, none, used gives used and new.
  const conditions = new Set(sale.offers.flatMap(({ condition }) => condition ?? []))
  // With no condition on any offer there is nothing to choose.
  if (!conditions.size) return null
  return (
    <View style={section}>
      <View inline accessibilityRole="radiogroup" accessibilityLabel="Condição do produto" style={options}>
        {[...conditions].map((condition) => (
          <ConditionOption
            key={condition}
            name={conditionName(condition)}
            price={priceIn(condition, sale)}
            isSelected={condition === sale.condition}
            onPress={() => dispatch(navigateUpdate({ condition }))}
          />
        ))}
      </View>
      <Text>
        Condição do produto: <Text strong>{sale.condition ? conditionName(sale.condition) : '-'}</Text>
      </Text>
      <Separator spacing={null} />
    </View>
  )
}

const section: ViewStyle = { gap: 10, marginTop: 15, marginBottom: 20 }
const options: ViewStyle = { flexWrap: 'wrap', gap: 10 }
