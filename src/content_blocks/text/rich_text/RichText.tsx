import type { TextStyle } from 'react-native'
import { Text } from '../../../brand_views'
import { ListItem } from './ListItem'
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
      <ListItem key={key} depth={depth} number={number} colours={colours}>
        {text}
      </ListItem>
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
