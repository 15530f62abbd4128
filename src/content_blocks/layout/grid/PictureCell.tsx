import { View, type ViewStyle } from 'react-native'
import { type PublishedItem, type PublishedPage } from '../../../content_engine'
import { screenWidth } from '../../../platform/screenSize'
import { GridPicture } from './GridPicture'

/** A picture that fills its cell of a grid. */
export function PictureCell({ item, page }: { item: PublishedItem; page: PublishedPage }) {
  const { width = screenWidth(), press } = page
  const isRounded = String(item.imageOptions).includes('borda arredondada')
  return (
    <View style={[centred, isRounded && rounded]}>
      <GridPicture item={item} width={width} press={press} />
    </View>
  )
}

const centred: ViewStyle = { flexGrow: 1, alignItems: 'center', justifyContent: 'center' }
const rounded: ViewStyle = { borderRadius: 5, overflow: 'hidden' }
