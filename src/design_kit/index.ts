export { WebPage as Iframe } from '../platform/WebPage'
export { brandKeys as brands } from '../core/brand'
export { Alert, Alert as AlertStyled, type AlertProps } from './feedback/Alert'
export { Loading, type LoadingProps } from './feedback/Loading'
export { NotificationAlert, type NotificationAlertProps } from './feedback/NotificationAlert'
export { Rating, Rating as RatingStyled, type RatingProps } from './feedback/Rating'
export { Button, type ButtonProps } from './forms/Button'
export { Svg, type SvgProps } from './icons/Svg'
export { AspectRatio } from './layout/AspectRatio'
export { Box, BoxUI } from './layout/Box'
export { Card, type CardProps } from './layout/Card'
export { Cell, type CellProps } from './layout/Cell'
export { Flexbox, type FlexboxProps } from './layout/Flexbox'
export { Pin, type PinProps } from './layout/Pin'
export { Spacing, Spacing as SpacingStyled } from './layout/Spacing'
export { Image, type ImageProps } from './primitives/Image'
export { Picture, Picture as LazyPicture, type PictureProps } from './primitives/Picture'
export { Text, type TextProps } from './primitives/Text'
export { Touchable, type TouchableProps } from './primitives/Touchable'
export { View, type ViewProps } from './primitives/View'
export { Author } from './text/Author'
export { Badge, type BadgeProps } from './text/Badge'
export { Option, type OptionProps } from './text/Option'
export { Paragraph } from './text/Paragraph'
export { Price, Price as PriceStyled, type PriceProps } from './text/Price'
export { Title, type TitleProps } from './text/Title'
export { getTextTransform } from './theme/caseOf'
export { ThemeProvider } from './theme/ThemeProvider'
export { useTheme, type DesignTheme, type Theme } from './theme/theme'
export { getBrandName, getFullBrandName } from './tokens/brandNames'
export { color } from './tokens/color'
export { condition } from './tokens/condition'
export { debounce } from './tokens/debounce'
export {
  getBreakpoint,
  getCurrentDomain,
  getDevice,
  getOS,
  getPlatform,
  isBrowser,
  isDesktop,
  isMobile,
  platform,
} from './tokens/device'
export { fontFamily } from './tokens/fontFamily'
export { formatDate, formatFloat, formatInt, formatMoney } from './tokens/formats'
export { getPaddingRatio } from './tokens/getPaddingRatio'
export { allMedias, getMedia, medias } from './tokens/medias'
export { defaultSizeSequence, getDefaultSource, type ProductImageSources } from './tokens/pictureSizes'
export { elevation, fontSize, getfontSize, spacing } from './tokens/sizes'
export { textTransform } from './tokens/textCase'
