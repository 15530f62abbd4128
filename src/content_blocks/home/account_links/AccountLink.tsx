/*
 * Draws one line of a list of links: a title of at most two lines and an arrow at the right edge.
 * The caller says whether it comes first and what a press does.
 */
import { Image, type ImageStyle, type TextStyle, type ViewStyle } from 'react-native'
import { ScalableText } from '../../../brand_views'
import { PressArea } from '../../../platform/PressArea'

export function AccountLink({ title, isFirst, onPress }: AccountLinkProps) {
  return (
    <PressArea ripple="#DDDFE0" onPress={onPress} style={[row, !isFirst && separated]}>
      <ScalableText numberOfLines={2} style={text}>
        {title}
      </ScalableText>
      <Image source={assets.arrow} style={arrow} />
    </PressArea>
  )
}
type AccountLinkProps = { title?: string; isFirst: boolean; onPress: () => void }

const grey = '#505050'
const row: ViewStyle = { height: 60, paddingHorizontal: 24, flexDirection: 'row', alignItems: 'center' }
/**
 * Drawn above every row but the first, so lines appear between rows and not at the ends of the
 * list.
 */
const separated: ViewStyle = { borderTopWidth: 1, borderTopColor: '#E5E5E5' }
/**
 * Takes the width that the arrow leaves, which keeps the arrow at the edge.
 */
const text: TextStyle = { flex: 1, fontSize: 16, color: grey }
const arrow: ImageStyle = { width: 8, height: 16, marginLeft: 12, tintColor: grey }
