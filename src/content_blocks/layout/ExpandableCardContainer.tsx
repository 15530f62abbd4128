import { View, type TextStyle } from 'react-native'
import { ScalableText } from '../../brand_views'
import { textsOf, type BlockProps } from '../../content_engine'
import { ExpandableCard } from './ExpandableCard'

/** Titles that open and close the text below them, under a heading. */
export function ExpandableCardContainer({ componentData }: BlockProps) {
  const cards = componentData?.children?.filter((item) => item?.type === 'zemba-collapse-item') ?? []
  return (
    <View style={{ marginVertical: 12 }}>
      <ScalableText style={heading}>{textsOf(componentData).componentTitle}</ScalableText>
      {cards.map((item, index) => {
        const { componentTitle, componentText } = textsOf(item)
        return <ExpandableCard key={`${item._id}${index}`} title={componentTitle} text={componentText} />
      })}
    </View>
  )
}

const heading: TextStyle = {
  paddingVertical: 12,
  paddingHorizontal: 20,
  fontSize: 18,
  fontWeight: 'bold',
  color: '#666',
}
