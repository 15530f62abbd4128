/*
 * Shows a service in one row: icon, title, price and, if enabled, a button to remove it.
 * `describeService` supplies the title and the key of the drawing, and the locale's icons supply
 * the drawing itself. A press on the button hands the whole service back to `onRemove`.
 */
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { getLocale } from '../../texts/getLocale'
import { LoadingWrapper } from '../../theme/LoadingWrapper'
import { Text } from '../../theme/Text'
import { toMoney } from '../../theme/toMoney'
import type { LineService } from './BasketLineView'
import { describeService } from './services'

/** A service bought with the product. */
export function ProductServiceRow({ service, enableRemoveButton, onRemove }: ProductServiceRowProps) {
  const { icons } = getLocale()
  const { title, drawing } = describeService(service)
  // The capital matters: JSX takes a lower-case tag for a built-in element. Both this icon and the
  // one for removal may be missing, so each is checked before it is drawn.
  const Drawing = icons[drawing]
  const Remove = icons.ic_remove_service
  // Just an undefined price is left out below; a service with a price of 0 still shows its amount.
  return (
    <View style={row}>
      <View style={[place, Drawing && box]}>{Drawing && <Drawing />}</View>
      <Text numberOfLines={1} style={[words, name]}>
        {title}
      </Text>
      {service.price !== undefined && <Text style={words}>+ {toMoney(service.price)}</Text>}
      {enableRemoveButton && (
        <LoadingWrapper
          accessibilityLabel={`Remover ${title}`}
          onPress={() => onRemove?.(service)}
          style={remove}
        >
          {Remove && <Remove />}
        </LoadingWrapper>
      )}
    </View>
  )
}
type ProductServiceRowProps = {
  service: LineService
  enableRemoveButton?: boolean
  onRemove?: (service: LineService) => void
}

const row: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  minHeight: 44,
  paddingLeft: 12,
  paddingRight: 8,
}
const centred: ViewStyle = { alignItems: 'center', justifyContent: 'center' }
/** Stays empty for a service without an icon, so that all names are aligned. */
const place: ViewStyle = { ...centred, width: 32, height: 32 }
const box: ViewStyle = { borderRadius: 4, backgroundColor: '#f1f1f1' }
const words: TextStyle = { fontSize: 13 }
/**
 * Takes the width that is left, so that a long title is cut off while the price and the button
 * stay at the right edge.
 */
const name: TextStyle = { flex: 1, marginHorizontal: 6 }
const remove: ViewStyle = { ...centred, width: 30, height: 30, marginLeft: 2 }
