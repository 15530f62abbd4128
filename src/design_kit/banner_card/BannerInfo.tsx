/*
 * Stacks up to four texts and, last, the wallet stamp. The optional lines vanish when they are
 * empty, while the title's line and the stamp's row are drawn in any case. Whether the block
 * stands beside the picture decides its width and alignment.
 */
import type { TextStyle, ViewStyle } from 'react-native'
import { Text } from '../primitives/Text'
import { View } from '../primitives/View'
import type { Theme } from '../theme/theme'
import { IvuStamp } from './IvuStamp'

/** The texts of a banner card, centred where they stand above its picture. */
export function BannerInfo({ theme, beside, mainTitle, topInfo, highlightedInfo, bottomInfo, ivu }: Props) {
  const { color, brand } = theme
  // Comes after `line` in the style arrays and sets the alignment only, so sizes and margins stay
  // the same in both layouts.
  const centre: TextStyle = { textAlign: beside ? 'left' : 'center' }
  return (
    <View style={beside ? besidePicture : abovePicture}>
      <Text theme={theme} strong style={[line, centre, { fontSize: 16, color: '#333' }]}>
        {mainTitle}
      </Text>
      {topInfo && (
        <Text theme={theme} style={[line, centre, !beside && { width: '60%' }]}>
          {topInfo}
        </Text>
      )}
      {highlightedInfo && (
        <Text theme={theme} strong style={[line, centre, { fontSize: 18, color: color.primary[brand] }]}>
          {highlightedInfo}
        </Text>
      )}
      {bottomInfo && (
        <Text theme={theme} style={[line, centre]}>
          {bottomInfo}
        </Text>
      )}
      <View inline style={last}>
        <IvuStamp theme={theme} share={ivu} />
      </View>
    </View>
  )
}
export type BannerInfoProps = {
  mainTitle?: string
  topInfo?: string
  highlightedInfo?: string
  bottomInfo?: string
  /** The share that goes back into the wallet, such as "10%". */
  ivu?: string
}
type Props = BannerInfoProps & { theme: Theme; beside: boolean }

/**
 * The base of every text here; later entries in a style array win, so the title's 16 and the
 * highlight's 18 replace this 14.
 */
const line: TextStyle = { fontSize: 14, marginBottom: 3 }
const last: ViewStyle = { justifyContent: 'center', marginTop: 3 }
const abovePicture: ViewStyle = { width: '100%', alignItems: 'center' }
/**
 * Takes the width that the picture leaves in the row, up to 410.
 */
const besidePicture: ViewStyle = { flex: 1, maxWidth: 410, paddingRight: 10 }
