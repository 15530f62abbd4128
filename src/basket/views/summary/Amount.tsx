import type { TextStyle } from 'react-native'
import { Text } from '../../theme/Text'
import { toMoney } from '../../theme/toMoney'
import { FreeLabel } from './FreeLabel'

const size: TextStyle = { fontSize: 14, lineHeight: 20 }
const total: TextStyle = { fontSize: 20, lineHeight: 26, fontWeight: 'bold', color: 'black' }

/** A sum to pay. */
export const Amount = ({ value }: { value: number }) => (
  <Text style={{ ...size, color: 'black' }}>{toMoney(value)}</Text>
)

/** What the order costs in the end. */
export const TotalAmount = ({ value }: { value?: number }) => <Text style={total}>{toMoney(value)}</Text>

/** A discount. */
export const DiscountAmount = ({ value }: { value: number }) => (
  <Text style={{ ...size, color: '#85c704' }}>- {toMoney(value)}</Text>
)

/** What the delivery costs. */
export const FreightAmount = ({ value }: { value: number }) =>
  value === 0 ? <FreeLabel /> : <Amount value={value} />
