/*
 * Stacks the parts of one basket from top to bottom: products, warnings, the optional `minimum`,
 * the total and the row of actions. Both sections of the screen use it and differ in what they
 * pass as `children`, so the card needs to know nothing about stores.
 */
import type { ReactNode } from 'react'
import { View, type ViewStyle } from 'react-native'
import { getLocale } from '../../texts/getLocale'
import { Text } from '../../theme/Text'
import { toMoney } from '../../theme/toMoney'
import { BasketActionsRow } from './BasketActionsRow'
import { BasketWarning } from './BasketWarning'
import type { SelectionBasket } from './mapBasketSelection'

/** One of the customer's baskets, with its products as `children`. The frame around it has the rounded corners. */
export const BasketCard = ({ basket, minimum, children }: BasketCardProps) => (
  <View style={card}>
    {children}
    {basket.warnings.map((warning, place) => (
      <BasketWarning key={place} {...warning} />
    ))}
    {minimum}
    <View style={total}>
      <Text>{getLocale().basketSelection.summaryTotal}</Text>
      <Text style={{ fontWeight: 'bold', color: '#333' }}>{toMoney(basket.summary.total)}</Text>
    </View>
    <BasketActionsRow {...basket.basketActions} />
  </View>
)
type BasketCardProps = { basket: SelectionBasket; minimum?: ReactNode; children: ReactNode }

/**
 * Exported because the section puts it around the card. `overflow: 'hidden'` cuts the card's
 * square white corners to the rounded frame.
 */
export const cardFrame: ViewStyle = { borderRadius: 8, overflow: 'hidden', marginBottom: 10 }
const card: ViewStyle = { padding: 12, backgroundColor: 'white' }
const total: ViewStyle = {
  flexDirection: 'row',
  justifyContent: 'space-between',
  alignItems: 'center',
  marginVertical: 8,
}
