import type { ViewStyle } from 'react-native'

type Alignment = 'start' | 'center' | 'end'

/** How a row of slides comes to rest on one of them: settings of the scrolling row, and styles for it and its slides. */
export const snapping = (interval: number, _alignment: Alignment, _inset: number) => ({
  row: { snapToInterval: interval, disableIntervalMomentum: true, decelerationRate: 'fast' as const },
  rowStyle: {} as ViewStyle,
  slideStyle: {} as ViewStyle,
})
