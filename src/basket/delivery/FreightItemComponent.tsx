import { View, type TextStyle, type ViewStyle } from 'react-native'
import { FadeIn } from '../../brand_views'
import { isFreightDiscountEnabled } from '../config/flags'
import { changeCase } from '../store/changeCase'
import { useBasketState } from '../store/useBasketState'
import { getLocale } from '../texts/getLocale'
import { useBasketTheme } from '../theme/BasketThemeProvider'
import { Text } from '../theme/Text'
import { toMoney } from '../theme/toMoney'
import { PrimeMark } from '../views/lines/PrimeMark'
import { RadioOption } from '../views/RadioOption'
import type { MenuOption } from './freightScreenSelectors'

/** A delivery option with its name, time and price. Read-only without `onSelect`. */
export function FreightItemComponent({ option, index, isSelected, isLastItem, onSelect }: FreightItemProps) {
  const content = (
    <>
      <View style={{ flex: 1 }}>
        <Name id={option.id} />
        <Time option={option} />
      </View>
      <Price option={option} />
    </>
  )
  return (
    <FadeIn visible delay={100 + 300 * index} duration={600}>
      {onSelect ? (
        <RadioOption
          isSelected={isSelected}
          shouldShowBottomLine={!isLastItem}
          onSelect={() => onSelect(option.id)}
        >
          {content}
        </RadioOption>
      ) : (
        <View style={[plain, !isLastItem && line]}>{content}</View>
      )}
    </FadeIn>
  )
}
type FreightItemProps = {
  option: MenuOption
  index: number
  isSelected: boolean
  isLastItem: boolean
  onSelect?: (optionId: string) => void
}

/** Options for subscribers show the subscription's logo instead of a name. */
function Name({ id }: { id: string }) {
  const { enableNewFreightMessage } = useBasketState().config
  const name = new Map(Object.entries(getLocale().freight.optionsId)).get(id)
  if (id.includes('PRIME'))
    return (
      <View role="img" aria-label={name}>
        <PrimeMark height={20} />
      </View>
    )
  return !enableNewFreightMessage && name ? <Text style={title}>{name}</Text> : null
}

function Time({ option }: { option: MenuOption }) {
  const { textTransform } = useBasketTheme()
  const { enableNewTextFreightMessage, enableNewFreightMessage } = useBasketState().config
  const { eta, deliveryTimeMessage } = option
  const text = enableNewTextFreightMessage
    ? changeCase(textTransform, eta?.text ?? deliveryTimeMessage)
    : deliveryTimeMessage
  return <Text style={[time, enableNewFreightMessage && { color: 'black' }]}>{text}</Text>
}

function Price({ option: { price, priceWithoutPromotion } }: { option: MenuOption }) {
  const isCheaper = isFreightDiscountEnabled(useBasketState()) && !!priceWithoutPromotion
  return (
    <View style={{ alignItems: 'flex-end', marginLeft: 12 }}>
      {isCheaper && <Text style={before}>{toMoney(priceWithoutPromotion)}</Text>}
      {price !== undefined && <Text style={price ? cost : free}>{price ? toMoney(price) : 'grátis'}</Text>}
    </View>
  )
}

const plain: ViewStyle = { flexDirection: 'row', alignItems: 'center', paddingVertical: 15 }
const line: ViewStyle = { borderBottomWidth: 1, borderColor: '#0000001a' }
const title: TextStyle = { fontSize: 16, color: '#333333' }
const time: TextStyle = { fontSize: 14, marginTop: 2 }
const before: TextStyle = { fontSize: 12, textDecorationLine: 'line-through' }
const cost: TextStyle = { fontSize: 14, color: '#333333' }
const free: TextStyle = { fontSize: 14, color: '#7db600' }
