/*
 * Draws one option from top to bottom: its picture, the chooser, a description cut to three lines,
 * the links and a footer button. The choice itself belongs to the caller: Select reports an index
 * through onChoose, and the new cover, links and chosen come back as props. Only whether the
 * description dialog is open is kept here.
 */
import { useState } from 'react'
import { View, type ViewStyle } from 'react-native'
import { CardFooterAction } from '../../../brand_views'
import { textsOf, type BlockConfigs, type PublishedItem } from '../../../content_engine'
import { Option, Select, Text, Touchable } from '../../../design_kit'
import { CoverPicture } from './CoverPicture'
import { DescriptionDialog } from './DescriptionDialog'
import { SelectShowcaseLinkGrid } from './SelectShowcaseLinkGrid'

/** The chosen option with the chooser under its cover. */
export function SelectShowcaseCard(props: SelectShowcaseCardProps) {
  const { cover, links, labels, chosen, onChoose, onReadMore, configs, department, onPress } = props
  const { coverTitle, coverDescription, coverBtnText, coverUrl } = textsOf(cover)
  const [reading, setReading] = useState(false)
  // Opens the dialog and tells the caller, who reports it; each press counts anew.
  function readMore() {
    setReading(true)
    onReadMore()
  }
  return (
    <>
      <View style={{ marginHorizontal: 20 }}>
        <CoverPicture cover={cover} configs={configs} department={department} onPress={onPress} />
        <View style={chooser}>
          <Select
            mode="custom"
            hint={null}
            placeholderText={coverTitle}
            onSelect={(index) => onChoose(Number(index))}
          >
            {labels.map((label, index) => (
              <Option key={index} label={label} value={index} isSelected={index === chosen} />
            ))}
          </Select>
        </View>
        {coverDescription && (
          <>
            <Text color="darker" numberOfLines={3} style={{ lineHeight: 20 }}>
              {coverDescription}
            </Text>
            <Touchable onPress={readMore} style={{ alignSelf: 'flex-start' }}>
              <Text color="primary" strong>
                leia mais
              </Text>
            </Touchable>
          </>
        )}
        <SelectShowcaseLinkGrid onPress={onPress}>{links}</SelectShowcaseLinkGrid>
      </View>
      {coverBtnText && (
        <CardFooterAction title={coverBtnText} onPress={() => onPress?.({ ...cover, link: coverUrl })} />
      )}
      <DescriptionDialog cover={cover} visible={reading} onHide={() => setReading(false)} />
    </>
  )
}
type SelectShowcaseCardProps = {
  cover: PublishedItem
  /**
   * Already without gaps: the grid reads each link without checking it.
   */
  links: PublishedItem[]
  /** Of all options, in order. */
  labels: string[]
  /**
   * A position in labels, counted from 0; it marks the current option in the chooser.
   */
  chosen: number
  /**
   * Gets a position in labels too, turned into a number first.
   */
  onChoose: (index: number) => void
  onReadMore: () => void
  configs?: BlockConfigs
  department?: string
  /**
   * Gets the pressed item. For the footer button that is a copy of the cover with coverUrl as its
   * link, so the cover itself stays unchanged.
   */
  onPress?: (item: PublishedItem) => void
}

const chooser: ViewStyle = { height: 60, marginTop: 15 }
