import type { ReactNode } from 'react'
import type { ViewStyle } from 'react-native'
import { Svg, Touchable, View } from '../../design_kit'
import type { Store } from '../store/entities/storeRecord'
import { StorePlace } from './StorePlace'

/** A store to tap, which buys the product there; `children` add details. */
export const StoreRow = ({ store, children, ...press }: StoreRowProps) => (
  <Touchable accessibilityHint="Pressione aqui para comprar este produto." {...press} style={row}>
    <View style={about}>
      <StorePlace store={store} />
      {children}
    </View>
    <Svg image="icon-arrow" rotate={270} width={12} height={12} fill="#000" />
  </Touchable>
)
type StoreRowProps = { store: Store; onPress: () => void; feedback?: boolean; children?: ReactNode }

const row: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: 10,
  padding: 10,
  borderWidth: 1,
  borderColor: '#ccc',
  backgroundColor: 'white',
}
const about: ViewStyle = { flex: 1, gap: 2 }
