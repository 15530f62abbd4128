import { View, type ViewStyle } from 'react-native'
import type { BffComponent } from '../../bff/protocol'
import { useRunningConfig } from '../../session/queryCache'
import { changeCase } from '../../store/changeCase'
import { useBasketState } from '../../store/useBasketState'
import { useBasketTheme } from '../../theme/BasketThemeProvider'
import { Answer } from '../../views/freight/Answer'
import { getFreightTimeMessage, type BffDeliveryPayload } from './deliveryPayload'
import { placeOf } from './DeliveryRow'

/** Whether the order is picked up in the store or delivered, and when. Hidden until a place or a store is chosen. */
export function HandOver({ behaviour = '', payload: told }: BffComponent) {
  const payload: BffDeliveryPayload = told ?? {}
  const { textTransform } = useBasketTheme()
  const time = getFreightTimeMessage(payload, useRunningConfig(), useBasketState()).trim()
  const place = placeOf(behaviour, payload)
  if (place === undefined) return null
  const isPickedUp = behaviour.startsWith('PICKUPINSTORE')
  return (
    <View style={rows}>
      <Answer question="como?">{isPickedUp ? 'pegue na loja' : 'receba em casa'}</Answer>
      {!isPickedUp && <Answer question="onde?">{place}</Answer>}
      <Answer question="quando?">{changeCase(textTransform, time)}</Answer>
    </View>
  )
}

const rows: ViewStyle = { gap: 5, marginTop: 8 }
