import type { TextStyle } from 'react-native'
import type { BrandKey } from '../../../core/brand'
import { useBasketTheme } from '../../theme/BasketThemeProvider'
import { Text } from '../../theme/Text'

/** Asks for a postal code. */
export const NoPlaceYet = () => <PlainDelivery title="Calcule o frete e prazo" text="CEP" />
export const VirtualProducts = () => <PlainDelivery text="Produto Virtual" />

/** A delivery without a place and a time. */
const PlainDelivery = ({ title, text }: { title?: string; text: string }) => (
  <>
    <Text style={small}>{title}</Text>
    <Text style={apart[useBasketTheme().brand]}>{text}</Text>
  </>
)

const small: TextStyle = { fontSize: 12, color: '#00000091' }
/** The space between the lines, for each brand. */
const apart: Record<BrandKey, TextStyle> = {
  ovra: { marginTop: 5 },
  teka: { lineHeight: 24 },
  pilo: {},
  vrun: {},
}
