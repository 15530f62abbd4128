import type { DimensionValue, ViewStyle } from 'react-native'

/** How a published product's card is laid out. */
export type CardLayout = {
  /** Photo and texts side by side. */
  isRow: boolean
  /** Only photo and name, without padding. */
  isSimple: boolean
  photoWidth: DimensionValue
  eventStamp: number
  priceSize: number
  hasCountdown: boolean
  discount: ViewStyle
  margins: ViewStyle
}

const usual: CardLayout = {
  isRow: false,
  isSimple: false,
  photoWidth: '100%',
  eventStamp: 60,
  priceSize: 18,
  hasCountdown: true,
  discount: { right: 4 },
  margins: { marginVertical: 6, marginHorizontal: 11 },
}
const variants = new Map<string | undefined, Partial<CardLayout>>([
  [
    'horizontal',
    {
      isRow: true,
      photoWidth: '30%',
      eventStamp: 50,
      discount: { left: 4 },
      margins: { marginVertical: 6, marginLeft: 12 },
    },
  ],
  ['wow-two-cards', { isRow: true, photoWidth: '50%', priceSize: 23, hasCountdown: false }],
  ['simple', { isSimple: true, margins: {} }],
  ['hotOfferDesk', { priceSize: 24 }],
])

export const layoutOf = (variant?: string): CardLayout => ({ ...usual, ...variants.get(variant) })
