import { useState } from 'react'
import { Pressable, View, type ViewStyle } from 'react-native'
import { Text } from '../../brand_views'
import { textsOf, type BlockProps } from '../../content_engine'
import { logFailure } from '../../core/failures'
import { useOpener } from '../../core/links'
import { Svg } from '../../design_kit'
import { useUnfolding } from '../layout/useUnfolding'
import { readRichText, type RichTextDocument } from './rich_text/readRichText'
import { RichText } from './rich_text/RichText'
import { richTextColours } from './rich_text/richTextStyles'

/** Published text with headings, lists and links; editors may have a phone show only its first blocks until a press. */
export function ZembaRichText({ componentData, configs, onPress, theme, isZembaNavigation }: Props) {
  const { contentJson, cutInMobile } = textsOf(componentData)
  const [blocks] = useState(() => parse(contentJson))
  const { unfolded, toggle } = useUnfolding()
  const openTarget = useOpener(configs)
  if (!blocks.length) return null

  const cut = parseInt(cutInMobile ?? '')
  const isCut = cut > 0 && cut < blocks.length
  const open = (link: string) => (onPress ? onPress({ link }) : openTarget({ link }))
  return (
    <View style={{ margin: isZembaNavigation ? 14 : 8 }}>
      {/* A screen reader goes through the text and its links by themselves. */}
      <Pressable
        accessible={false}
        focusable={false}
        disabled={!isCut}
        onPress={toggle}
        style={({ pressed }) => pressed && { opacity: 0.8 }}
      >
        <RichText blocks={isCut && !unfolded ? blocks.slice(0, cut) : blocks} theme={theme} onLink={open} />
        {isCut && <Fold unfolded={unfolded} onPress={toggle} colour={richTextColours(theme).text} />}
      </Pressable>
    </View>
  )
}
type Props = BlockProps & { isZembaNavigation?: boolean }

function Fold({ unfolded, colour, onPress }: FoldProps) {
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={[fold, unfolded && { flexDirection: 'column-reverse' }]}
    >
      <Text style={{ color: colour }}>{unfolded ? 'mostrar menos' : 'mostrar mais'}</Text>
      <Svg image="icon-arrow" width={15} height={15} fill="#888888" rotate={unfolded ? 180 : 0} />
    </Pressable>
  )
}
type FoldProps = { unfolded: boolean; colour: string; onPress: () => void }

const fold: ViewStyle = { alignItems: 'center', paddingHorizontal: 10, marginTop: 5 }

function parse(json = '') {
  try {
    return readRichText(JSON.parse(json) as RichTextDocument)
  } catch (failure) {
    logFailure('ZembaRichText.getBlocks Error >>>', failure)
    return []
  }
}
