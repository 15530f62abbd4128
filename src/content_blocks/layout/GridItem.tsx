import { View, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../brand_views'
import { textsOf, type PublishedItem } from '../../content_engine'
import { getImageURL } from '../../core/formats'
import { PublishedPicture } from '../media/pictures/PublishedPicture'
import { LinkArea } from '../parts/LinkArea'

/** A picture of a grid with its title. */
export function GridItem({ item, place, onPress }: GridItemProps) {
  const style = [cell, cellStyle(place)]
  if (!item || !onPress || !getImageURL(item)) {
    return <View style={style} />
  }
  const { titleBanner: caption } = textsOf(item)
  const leads = item.link || item.linkUrl || item.buttonUrl
  return (
    <LinkArea style={style} onPress={leads ? () => onPress(item) : undefined}>
      <PublishedPicture
        item={item}
        caption={caption}
        usual={place.columns > 1 ? 1 : undefined}
        width={place.columns > 2 ? '75%' : '95%'}
        style={{ borderRadius: 6 }}
      />
      {caption && <Text style={captionText}>{caption}</Text>}
    </LinkArea>
  )
}
type GridItemProps = {
  item?: PublishedItem | null
  place: Place
  onPress?: (item: PublishedItem) => void
}
type Place = { index: number; count: number; columns: number }

/** Lines stand between the cells of a grid of three columns; a single column has gaps. */
function cellStyle({ index, count, columns }: Place): ViewStyle {
  const width = `${100 / columns}%` as const
  if (columns === 1) return { width, marginTop: index ? 12 : 0 }
  if (columns === 2) return { width, marginVertical: 4 }
  return {
    width,
    padding: 8,
    backgroundColor: 'white',
    borderColor: '#ebeef0',
    borderRightWidth: (index + 1) % 3 ? 2 : 0,
    borderBottomWidth: index < count - 3 ? 1 : 0,
  }
}

const cell: ViewStyle = { alignItems: 'center' }
const captionText: TextStyle = {
  width: '95%',
  textAlign: 'center',
  fontSize: 13,
  color: '#666',
  backgroundColor: 'white',
}
