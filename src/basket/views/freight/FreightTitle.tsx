import type { ReactNode } from 'react'
import type { TextStyle } from 'react-native'
import type { BrandKey } from '../../../core/brand'
import { useBasketTheme } from '../../theme/BasketThemeProvider'
import { Text } from '../../theme/Text'

/** The two lines of a delivery that has no place and time to tell. */
export const FreightTitle = ({ children }: { children?: ReactNode }) => <Text style={title}>{children}</Text>

export const FreightLocation = ({ children }: { children?: ReactNode }) => (
  <Text style={FreightLocationStyled[useBasketTheme().brand]}>{children}</Text>
)

const title: TextStyle = { fontSize: 12, color: '#00000091' }
/** How far a brand keeps the lines apart. */
export const FreightLocationStyled: Partial<Record<BrandKey, TextStyle>> = {
  ovra: { marginTop: 5 },
  teka: { lineHeight: 24 },
}
