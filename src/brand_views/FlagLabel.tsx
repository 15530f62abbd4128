/*
 * Draws a short word in a coloured box whose shape, fill and letter case follow the current brand.
 * The brand and its colours are read from `BrandManager` at each render, and the tables typed by
 * `BrandKey` turn that brand into a look, so a new brand needs an entry in each of them.
 */
import { View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import { BrandManager, type BrandKey } from '../core/brand'
import { Text } from './Text'

/** A word that makes an entry of the menu stand out. */
export function FlagLabel({ title, fontSize = 12, textColor = 'white', style }: FlagLabelProps) {
  const { brand, colors } = BrandManager
  const text = isUpperCase[brand] ? title.toUpperCase() : title.toLowerCase()
  const { primary, secondary } = colors
  const backgrounds: Record<BrandKey, string | undefined> = {
    ovra: primary,
    teka: '#ffcc00',
    pilo: secondary,
    vrun: primary,
  }
  // Later styles win: the 25 of `vrun` replaces the common height of 22, and the caller's `style`
  // can replace both.
  return (
    <View style={[label, shapes[brand], { backgroundColor: backgrounds[brand] }, style]}>
      <Text style={[words, { fontSize, color: textColor }]}>{text}</Text>
    </View>
  )
}
type FlagLabelProps = {
  title: string
  fontSize?: number
  textColor?: string
  style?: StyleProp<ViewStyle>
}

const label: ViewStyle = { height: 22, justifyContent: 'center', paddingHorizontal: 10 }
const words: TextStyle = { fontWeight: 'bold' }
const drop: ViewStyle = { borderRadius: 16, borderBottomLeftRadius: 0 }
const shapes: Record<BrandKey, ViewStyle> = {
  ovra: {},
  teka: drop,
  pilo: drop,
  vrun: { height: 25, borderRadius: 26 },
}
const isUpperCase: Record<BrandKey, boolean> = { ovra: false, teka: false, pilo: false, vrun: true }
