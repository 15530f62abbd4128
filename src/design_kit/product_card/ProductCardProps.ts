import type { ProductImageSources } from '../tokens/pictureSizes'
import type { DesignTheme } from '../theme/theme'

type ConditionKey = 'NEW' | 'REWRAPPED' | 'USED' | 'INTERNATIONAL'
/** A text with a part that stands out in green. */
export type HighlightedText = { text?: string; highlight?: string }

/** Seals, badges, rating, heart and countdowns of a product card. */
export type ProductCardStamps = {
  prime?: boolean
  offerPrime?: boolean
  pickupStore?: boolean
  iconPrice?: 'up' | 'down' | null
  iconInfo?: HighlightedText & { svgImage?: string; svgTitle?: string; svgWidth?: number; svgHeight?: number }
  ivu?: string | HighlightedText
  brandCardInstallment?: string
  internationalStamp?: boolean
  /** Per cent. */
  stampDiscount?: number
  stampConversion?: string
  stampImage?: string
  stampFromTag?: { title?: string; image?: string; width?: number; height?: number; fill?: string }
  recommendedProduct?: boolean
  preSale?: boolean
  hardcover?: boolean
  showAdsStamp?: boolean
  conditions?: ConditionKey[]
  /** End of the countdown over a horizontal card, as "DD/MM/YYYY HH:mm:ss". */
  timer?: string
  /** End of the countdown badge of the second generation and the cover. */
  timeLeft?: string
  ratingAverage?: number
  ratingQuantity?: number | string
  favorite?: boolean
  favoriteActive?: boolean
  favoriteOnPress?: () => void
  outOfStockMessage?: string
  cover?: boolean
}

export type ProductCardProps = ProductCardStamps & {
  name?: string
  subtitle?: string
  /** Amounts come written, without the currency. */
  price?: string
  offerPrice?: string
  currency?: boolean
  installment?: string
  productInfo?: string
  productInfoScratched?: boolean
  inStock?: boolean
  isLoading?: boolean
  /** Keeps the heights of empty text rows, so that cards of a shelf line up. */
  placeholder?: boolean
  image?: ProductImageSources
  url?: string
  onPress?: () => void
  variant?: 'default' | 'vertical' | 'horizontal' | 'shelf'
  size?: 'sm' | 'md' | 'lg'
  /** Null sets the card close to what follows. */
  spacing?: string | null
  topInfo?: boolean
  disableTopContainer?: boolean
  /** "light" turns the texts white, for dark backgrounds. */
  themeText?: string
  theme?: DesignTheme
}

/** What the generations of the card draw from. */
export type CardProps = Omit<ProductCardProps, 'theme'>
