/*
 * Chooses the layout of one tab heading from what the tab was given. The checks run in order and
 * the first match wins: an element, an empty text, a picture, a numbered heading, an icon, and
 * last the text alone. Every text layout hands the same properties to `TabTitle`, so colour and
 * type are decided there.
 */
import type { ImageStyle, TextStyle, ViewStyle } from 'react-native'
import { Svg } from '../icons/Svg'
import { Image } from '../primitives/Image'
import { View } from '../primitives/View'
import type { Theme } from '../theme/theme'
import type { TabHeadingProps } from './Tab'
import { TabTitle } from './TabTitle'

/** What stands in a tab's heading: a given element, or a text alone, by an icon, below a picture or as a number on one. */
export function TabHeading({ theme, variant, active, ...tab }: HeadingProps) {
  const { heading, icon, image, imageActive, backgroundImage, numbered = true } = tab
  if (typeof heading !== 'string') return heading
  // Without text nothing is drawn, not even a given picture or icon.
  if (!heading) return null
  // `numbered` false makes the title transparent instead of leaving it out, so it still takes its
  // room.
  const title = { theme, variant, active, hidden: !numbered, children: heading }

  if (image) {
    // Without an `imageActive` this stays false, and the ordinary picture remains while the tab is
    // open.
    const lit = active && Boolean(imageActive)
    // Both pictures are mounted and one is not displayed, so opening a tab changes a style and
    // mounts no new picture. They are hidden from screen readers because the title below says the
    // same.
    const picture = { theme, 'aria-hidden': true, imageLabel: heading, width: 45, height: 45 }
    return (
      <View style={stacked}>
        <Image {...picture} src={image} style={lit && gone} />
        {imageActive && <Image {...picture} src={imageActive} style={!lit && gone} />}
        <TabTitle {...title} style={{ padding: 10 }} />
      </View>
    )
  }
  // Comes before the icon check, so an icon on this variant is ignored.
  if (variant === 'terciary')
    return (
      <View style={numberBox}>
        <Image theme={theme} src={backgroundImage} width={40} style={numbered ? besideNumber : undefined} />
        <TabTitle {...title} style={number} />
      </View>
    )
  // A theme can list variants that go without icons; these fall through to the title alone.
  if (icon && !theme.looks.tabsWithoutIcons.includes(variant)) {
    const beside = variant === 'inline'
    const size = beside ? 20 : 45
    const fill = active ? 'primary' : '#999'
    return (
      <View inline={beside} style={beside ? inLine : stacked}>
        <Svg theme={theme} image={icon} width={size} height={size} fill={fill} />
        <TabTitle {...title} style={!beside && { marginTop: 10 }} />
      </View>
    )
  }
  return <TabTitle {...title} />
}
export type HeadingProps = TabHeadingProps & { theme: Theme; variant: string; active: boolean }

const gone: ImageStyle = { display: 'none' }
const stacked: ViewStyle = { alignItems: 'center', paddingTop: 7 }
const inLine: ViewStyle = { alignItems: 'center', justifyContent: 'center', columnGap: 5 }
const numberBox: ViewStyle = { width: '100%', height: '100%', alignItems: 'center', justifyContent: 'center' }
/**
 * Moves the picture to the left to free the right half for the number. When the number is hidden
 * this style is left out and the picture stands in the centre.
 */
const besideNumber: ImageStyle = { position: 'absolute', left: 2, bottom: 10 }
const number: TextStyle = { position: 'absolute', right: 0, width: '50%', paddingRight: 5 }
