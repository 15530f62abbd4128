import { Fragment } from 'react'
import { View, type ViewStyle } from 'react-native'
import { BrandContainer } from '../../../brand_views'
import { drawPublished, within, type PublishedItem, type PublishedPage } from '../../../content_engine'
import { sectionWidth } from './sectionWidth'

/** Published blocks below one another, which may share a card. */
export function Section({ items, isCard, page }: SectionProps) {
  const width = isCard ? sectionWidth() : undefined
  const section = { ...within(page, 'section'), width }
  // A card is white on a dark page too.
  const inner = width ? { ...section, theme: undefined } : section
  const blocks = items.map((item, index) => (
    <Fragment key={`${item?._id}${index}`}>{item && drawPublished(item, inner)}</Fragment>
  ))
  if (!isCard) return <View>{blocks}</View>
  return <BrandContainer style={card}>{blocks}</BrandContainer>
}
type SectionProps = { items: PublishedItem[]; isCard: boolean; page: PublishedPage }

const card: ViewStyle = { marginVertical: 12, overflow: 'hidden' }
