/*
 * Lists the conditions found among a product's offers as radio options, and names the selected one
 * below them. It keeps no choice of its own: a press dispatches `navigateUpdate`, and the new
 * selection arrives through `sale`. Conditions listed in `explained` also get a help button that
 * opens their sheet.
 */
import type { ViewStyle } from 'react-native'
import { Separator, Svg, Text, Touchable, View } from '../../design_kit'
import { navigateUpdate } from '../store/navigation'
import { usePageDispatch } from '../store/usePageState'
import { useOpenDialog } from '../shared/useOpenDialog'
import type { Sale } from '../store/choice/isOnSale'
import { ConditionOption } from './ConditionOption'
import { conditionName, priceIn } from './conditionTexts'

/** Lets the customer choose between new, repackaged and used offers, each with its price. */
export function ConditionSelector({ sale }: { sale: Sale }) {
  const dispatch = usePageDispatch()
  // Taken from all offers, not just those of the chosen variations, so a condition missing in one
  // colour stays visible but disabled. Offers without a condition are dropped and repeats merge in
  // order of first appearance: NEW, USED, none, NEW gives NEW, USED.
  const conditions = new Set(sale.offers.flatMap(({ condition }) => condition ?? []))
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
      <View inline style={line}>
        <Text>
          Condição do produto: <Text strong>{sale.condition ? conditionName(sale.condition) : '-'}</Text>
        </Text>
        {sale.condition && explained.includes(sale.condition) && <ConditionHelp condition={sale.condition} />}
      </View>
      <Separator spacing={null} />
    </View>
  )
}

/**
 * A condition added here needs a dialog registered under the id that `ConditionHelp` builds from
 * its code.
 */
const explained = ['REWRAPPED', 'USED']

function ConditionHelp({ condition }: { condition: string }) {
  // USED opens `modal-used`. The hook lives in this component because the button is shown
  // conditionally, and a hook can't be called conditionally in the selector itself.
  const open = useOpenDialog(`modal-${condition.toLowerCase()}`)
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={`O que é ${conditionName(condition).toLowerCase()}?`}
      hitSlop={{ top: 10, bottom: 10, left: 10, right: 10 }}
      onPress={open}
    >
      <Svg image="icon-doubt" width={22} height={22} fill="#666" />
    </Touchable>
  )
}

const line: ViewStyle = { alignItems: 'center', gap: 10 }
const section: ViewStyle = { gap: 10, marginTop: 5, marginBottom: 20 }
const options: ViewStyle = { flexWrap: 'wrap', gap: 10 }
