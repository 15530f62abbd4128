import type { TextStyle } from 'react-native'
import type { BrandKey } from '../../../core/brand'
import { useBasketTheme } from '../../theme/BasketThemeProvider'
import { Text } from '../../theme/Text'

/** Asks for the place that isn't known yet. */
export const NoPlaceYet = () => <PlainDelivery title="Calcule o frete e prazo" text="CEP" />
export const VirtualProducts = () => <PlainDelivery text="Produto Virtual" />

/** A delivery that has neither place nor time to tell. */
const PlainDelivery = ({ title, text }: { title?: string; text: string }) => (
  <>
    <Text style={small}>{title}</Text>
    <Text style={apart[useBasketTheme().brand]}>{text}</Text>
  </>
)

const small: TextStyle = { fontSize: 12, color: '#00000091' }
/** How far a brand keeps the lines apart. */
const apart: Record<BrandKey, TextStyle> = {
  ovra: { marginTop: 5 },
  teka: { lineHeight: 24 },
  pilo: {},
  vrun: {},
}
