import type { ViewStyle } from 'react-native'

type Alignment = 'start' | 'center' | 'end'

export const snapping = (_interval: number, alignment: Alignment, inset: number) => ({
  row: {},
  rowStyle: { scrollSnapType: 'x mandatory', scrollPaddingInline: inset } as ViewStyle,
  slideStyle: { scrollSnapAlign: alignment, scrollSnapStop: 'always' } as ViewStyle,
})
