/*
 * Shows a bought product in the basket's product cell, with its quantity, price and any services
 * below. The product link is switched off here. A service's key joins its id and option, so the
 * same service with two options stays distinct.
 */
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { pluralize } from '../../core/formats'
import { Text } from '../theme/Text'
import { BasketProductCell } from '../views/lines/BasketProductCell'
import { LinePrice } from '../views/lines/LinePrice'
import { ProductServiceRow } from '../views/lines/ProductServiceRow'
import type { getThanksInfo } from './thanksInfo'

/** A product that was bought. */
export const ThanksLine = ({ line, index }: ThanksLineProps) => (
  <BasketProductCell {...line} index={index} enableProductLink={false}>
    <View style={foot}>
      <Text style={words}>{`${line.quantity} ${pluralize('unidade', 'unidades', line.quantity)}`}</Text>
      <LinePrice {...line} />
    </View>
    {line.services.map((service) => (
      <ProductServiceRow key={service.id + service.optionId} service={service} />
    ))}
  </BasketProductCell>
)
/**
 * Derived from what getThanksInfo returns, so a change to the shape of its lines shows up here as
 * a type error.
 */
type ThanksLineProps = { line: ReturnType<typeof getThanksInfo>['lines'][number]; index: number }

const foot: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  paddingHorizontal: 12,
  paddingBottom: 10,
}
const words: TextStyle = { fontSize: 14 }
