import { View, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../../brand_views'
import type { RichBlock, TextRun } from './readRichText'
import { blockStyles, richTextColours, runStyles } from './richTextStyles'

/** Draws blocks of rich text below one another. */
export function RichText({ blocks, theme, onLink }: RichTextProps) {
  const colours = richTextColours(theme)
  return blocks.map(({ key, type, depth, number, runs }) => {
    const text = (
      <Text key={key} style={[plain, blockStyles.get(type), { color: colours.text }]}>
        {runs.map((run, index) => (
          <Run key={index} run={run} colour={colours.link} onLink={onLink} />
        ))}
      </Text>
    )
    if (!type.endsWith('list-item')) return text
    return (
      <View key={key} style={[item, { marginLeft: 16 * depth }]}>
        {number ? (
          <Text style={[plain, { width: 24, color: colours.text }]}>{number}.</Text>
        ) : (
          <View style={[bullet, { backgroundColor: colours.bullet }]} />
        )}
        <View style={{ flex: 1 }}>{text}</View>
      </View>
    )
  })
}
type RichTextProps = { blocks: RichBlock[]; theme?: string; onLink: (address: string) => void }

function Run({ run, colour, onLink }: { run: TextRun; colour: string } & Pick<RichTextProps, 'onLink'>) {
  const { text, styles, link } = run
  const look = styles.map((name) => runStyles.get(name))
  if (!link) return <Text style={look}>{text}</Text>
  return (
    <Text accessibilityRole="link" onPress={() => onLink(link)} style={[look, linked, { color: colour }]}>
      {text}
    </Text>
  )
}

const plain: TextStyle = { fontSize: 14 }
const linked: TextStyle = { textDecorationLine: 'underline' }
const item: ViewStyle = { flexDirection: 'row', marginVertical: 3 }
const bullet: ViewStyle = {
  width: 6,
  height: 6,
  borderRadius: 3,
  marginTop: 6,
  marginRight: 12,
  marginLeft: 6,
}
