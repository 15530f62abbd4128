/*
 * Lays out an offer as one pressable area, which holds the picture and the texts, with a buy
 * button below it where one applies. The props are peeled off in three steps: what the card draws,
 * what steers it, and what is left for the outer View. The theme is resolved once here and handed
 * down to the picture, the texts and the button.
 */
import type { ViewStyle } from 'react-native'
import { Button } from '../forms/Button'
import { Image } from '../primitives/Image'
import { Touchable } from '../primitives/Touchable'
import { View, type ViewProps } from '../primitives/View'
import { useTheme, type DesignTheme } from '../theme/theme'
import { BannerInfo, type BannerInfoProps } from './BannerInfo'

/** An offer's picture with its texts; a press on them or on the button opens the offer. */
export function BannerCard(props: BannerCardProps) {
  const { theme: given, image, imageLabel, mainTitle, topInfo, highlightedInfo, bottomInfo, ...rest } = props
  const { ivu, buyButton, variant = 'vertical', url, onPress, ...more } = rest
  // Taken out by name only to keep them from reaching the outer View with `box`.
  const { background: _background, backgroundColor: _colour, size: _size, ...box } = more
  const theme = useTheme(given)
  // Any other variant, known or not, is stacked: texts first, picture below, and the button if
  // there is no share.
  const beside = variant === 'horizontal'
  // Shared by the texts and the button, which lie one after the other and not inside each other,
  // so a press acts once.
  const press = { theme, href: url, onPress }
  const picture = (
    <View style={beside ? pictureBeside : pictureBelow}>
      <Image theme={theme} src={image} imageLabel={imageLabel} />
    </View>
  )
  return (
    <View {...box}>
      <Touchable {...press}>
        <View inline={beside} style={[section, !beside && stacked]}>
          {beside && picture}
          <BannerInfo {...{ theme, beside, mainTitle, topInfo, highlightedInfo, bottomInfo, ivu }} />
          {!beside && picture}
        </View>
      </Touchable>
      {!beside && buyButton && !ivu && (
        <View style={[section, buying]}>
          <Button {...press} value={buyButton} variant="primary" size="lg" extended fullWidth />
        </View>
      )}
    </View>
  )
}
export type BannerCardProps = ViewProps &
  Omit<BannerInfoProps, 'theme' | 'beside'> & {
    image?: string
    imageLabel?: string
    buyButton?: string
    variant?: string
    url?: string
    onPress?: () => void
    /** A phone shows neither the background nor its colour, and has one size. */
    background?: { small?: string; medium?: string }
    backgroundColor?: string
    size?: string
    theme?: DesignTheme
  }

const section: ViewStyle = { width: '100%', maxWidth: 600, alignSelf: 'center', paddingVertical: 10 }
const stacked: ViewStyle = { alignItems: 'center', paddingHorizontal: 10 }
/**
 * The specific paddingTop beats the paddingVertical of `section`: 0 above the button, still 10
 * below it.
 */
const buying: ViewStyle = { paddingTop: 0, paddingHorizontal: 10 }
const pictureBelow: ViewStyle = { width: '60%', marginVertical: 10 }
const pictureBeside: ViewStyle = { width: '40%', paddingHorizontal: 10, marginRight: 10 }
