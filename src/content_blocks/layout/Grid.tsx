import { View, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../brand_views'
import { commonStyles, PublicationLabel, type BlockConfigs, type PublishedItem } from '../../content_engine'
import type { Publication } from '../../core/api'
import { BrandManager } from '../../core/brand'
import { GridItem } from './GridItem'
import { Rows } from './Rows'

/** Published pictures in one, two or three columns. */
export function Grid(props: GridProps) {
  const { items, numberOfColumns: columns, onPress, title, noGlobalStyle, hotsite, configs } = props
  if (!items?.length || !columns) return null
  return (
    <>
      <PublicationLabel configs={configs} publication={hotsite} />
      <View style={!noGlobalStyle && commonStyles.componentSpacing()}>
        {title && <Text style={[heading, { fontSize: BrandManager.font.size.md }]}>{title}</Text>}
        <View style={columns > 2 ? card : { backgroundColor: '#ebeef0' }}>
          <Rows columns={columns}>
            {items.map((item, index) => (
              <GridItem
                key={`${item?._id}${index}`}
                item={item}
                place={{ index, count: items.length, columns }}
                onPress={onPress}
              />
            ))}
          </Rows>
        </View>
      </View>
    </>
  )
}
type GridProps = {
  items?: PublishedItem[] | null
  numberOfColumns?: number
  /** Without it nothing is drawn in the cells. */
  onPress?: (item: PublishedItem) => void
  title?: string
  /** Leaves out the margins of a block that stands on its own. */
  noGlobalStyle?: boolean
  hotsite?: Publication | null
  configs?: BlockConfigs
}

const heading: TextStyle = { margin: 10, marginTop: 15, marginBottom: 5 }
const card: ViewStyle = { padding: 10, borderRadius: 6, backgroundColor: 'white' }
