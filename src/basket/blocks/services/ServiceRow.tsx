import { useState } from 'react'
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { Checkbox } from '../../../design_kit'
import { Text } from '../../theme/Text'
import { toMoney } from '../../theme/toMoney'
import { describeService } from '../../views/lines/services'
import type { BffLineService } from '../lines/linePayload'
import { useLineAction } from '../lines/useLineAction'

/** A service to add to a line or to take off it. It shows the customer's choice until the back end has answered. */
export function ServiceRow({ service, lineId, productSku }: ServiceRowProps) {
  const { id, optionId = '', price = 0, selected = false } = service
  const [choice, setChoice] = useState(selected)
  const [underWay, setUnderWay] = useState(0)
  const onSettled = () => setUnderWay((count) => count - 1)
  const [add] = useLineAction('ADD_SERVICE', { onSettled })
  const [remove] = useLineAction('REMOVE_SERVICE', { onSettled })
  const known = describeService({ id, optionId })
  if (!known) return null

  const isChosen = underWay > 0 ? choice : selected
  function toggle() {
    setChoice(!isChosen)
    setUnderWay((count) => count + 1)
    const send = isChosen ? remove : add
    send({ lineId, serviceId: id, serviceOptionId: optionId, productSku })
  }
  return (
    <View style={row}>
      <Checkbox label={known.title} checked={isChosen} onChange={toggle} style={box} />
      <Text style={cost}>+ {toMoney(price)}</Text>
    </View>
  )
}
type ServiceRowProps = { service: BffLineService; lineId?: string; productSku?: string }

const row: ViewStyle = { flexDirection: 'row', minHeight: 44, gap: 10 }
// The box keeps room below itself for a hint.
const box: ViewStyle = { flex: 1, paddingTop: 10 }
const cost: TextStyle = { fontSize: 14, lineHeight: 19, paddingTop: 10 }
