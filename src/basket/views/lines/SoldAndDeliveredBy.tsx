/*
 * Builds one sentence from nested texts, so that it wraps as a whole. Without `deliveredBy` the
 * seller also delivers: "vendido e entregue por: Casa Aurora".
 */
import type { TextStyle } from 'react-native'
import { Text } from '../../theme/Text'

/** Who sells the product, and who delivers it. */
export const SoldAndDeliveredBy = ({ sellerName, deliveredBy }: SoldAndDeliveredByProps) => (
  <Text style={words}>
    {deliveredBy ? 'vendido por ' : 'vendido e entregue por: '}
    <Text style={name}>{sellerName}</Text>
    {deliveredBy && (
      <>
        {' e entregue por '}
        <Text style={name}>{deliveredBy}</Text>
      </>
    )}
  </Text>
)
type SoldAndDeliveredByProps = { sellerName: string; deliveredBy?: string | null }

const words: TextStyle = { fontSize: 14 }
const name: TextStyle = { ...words, fontWeight: 'bold' }
