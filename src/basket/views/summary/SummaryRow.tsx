/*
 * Lays out one line of the summary: label and optional link on the left, whatever the caller
 * passes as children on the right. The basket theme supplies the link's colour and the brand that
 * selects the row's vertical margin.
 */
import type { ReactNode } from 'react'
import { View, type TextStyle, type ViewStyle } from 'react-native'
import type { BrandKey } from '../../../core/brand'
import { osName } from '../../../platform/os'
import { useBasketTheme } from '../../theme/BasketThemeProvider'
import { LoadingWrapper } from '../../theme/LoadingWrapper'
import { Text } from '../../theme/Text'

/** A row of the summary: its label, an optional link, and the amount. */
export function SummaryRow({ label, link, onLink, children }: SummaryRowProps) {
  const { brand, brandColor } = useBasketTheme()
  // The margin applies above and below, and React Native does not collapse margins: 2 leaves 4
  // between neighbouring rows, and -1 draws them 2 closer.
  return (
    <View style={[row, { marginVertical: SummaryRowStyle[brand] }]}>
      <View style={left}>
        <Text style={small}>{label}</Text>
        {link && (
          <LoadingWrapper accessibilityLabel={`${link} ${label}`} onPress={onLink} style={press}>
            <Text style={{ ...small, color: brandColor }}>{link}</Text>
          </LoadingWrapper>
        )}
      </View>
      {children}
    </View>
  )
}
type SummaryRowProps = { label: string; link?: string; onLink?: () => void; children?: ReactNode }

/** The space between the rows, for each brand. */
const SummaryRowStyle: Record<BrandKey, number> = {
  ovra: osName === 'ios' ? 2 : 1,
  teka: -1,
  pilo: 2,
  vrun: 0,
}

const small: TextStyle = { fontSize: 14, lineHeight: 20 }
const row: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  minHeight: 24,
  columnGap: 10,
}
/**
 * Shrinking and wrapping let a long label or its link move to another line instead of pushing the
 * amount out of the row.
 */
const left: ViewStyle = {
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignItems: 'center',
  flexShrink: 1,
  columnGap: 8,
}
/**
 * Gives the link a taller area to press than its 20 of text, so a row with a link grows beyond its
 * minimum of 24.
 */
const press: ViewStyle = { minHeight: 32, justifyContent: 'center', paddingRight: 8 }
