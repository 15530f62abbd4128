import { useState } from 'react'
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { Svg } from '../../../design_kit'
import { useBasketTheme } from '../../theme/BasketThemeProvider'
import { LoadingWrapper } from '../../theme/LoadingWrapper'
import { Text } from '../../theme/Text'
import { toMoney } from '../../theme/toMoney'
import { describeService } from '../../views/lines/services'
import type { BffLineService } from './linePayload'
import { useLineAction } from './useLineAction'

/** A checkbox to add or remove a service of a line. It shows the customer's choice until the back end has answered. */
export function ServiceRow({ service, lineId, productSku }: ServiceRowProps) {
  const { id, optionId = '', price, selected = false } = service
  const [choice, setChoice] = useState(selected)
  const [underWay, setUnderWay] = useState(0)
  const steps = {
    onMutate: () => setUnderWay((count) => count + 1),
    onSettled: () => setUnderWay((count) => count - 1),
  }
  const [add] = useLineAction('ADD_SERVICE', steps)
  const [remove] = useLineAction('REMOVE_SERVICE', steps)
  const { brandColor } = useBasketTheme()
  const { title, isKnown } = describeService({ id, optionId })
  const isChosen = underWay > 0 ? choice : selected
  // A service that the app doesn't know shows only if the customer already pays for it.
  if (!isKnown && !isChosen) return null

  function toggle() {
    setChoice(!isChosen)
    const send = isChosen ? remove : add
    send({ lineId, serviceId: id, serviceOptionId: optionId, productSku })
  }
  return (
    <LoadingWrapper accessibilityRole="checkbox" aria-checked={isChosen} onPress={toggle} style={row}>
      <View style={[box, isChosen && { borderColor: brandColor, backgroundColor: brandColor }]}>
        {isChosen && <Svg image="icon-check" width={14} height={14} fill="white" />}
      </View>
      <Text style={name}>{title}</Text>
      {price !== undefined && <Text style={cost}>+ {toMoney(price)}</Text>}
    </LoadingWrapper>
  )
}
type ServiceRowProps = { service: BffLineService; lineId?: string; productSku?: string }

const row: ViewStyle = { flexDirection: 'row', alignItems: 'center', minHeight: 44, gap: 10 }
const box: ViewStyle = {
  width: 20,
  height: 20,
  alignItems: 'center',
  justifyContent: 'center',
  borderWidth: 2,
  borderRadius: 3,
  borderColor: '#999999',
}
const name: TextStyle = { flex: 1, fontSize: 14, lineHeight: 19, color: '#999999' }
const cost: TextStyle = { fontSize: 14, lineHeight: 19 }
