/*
 * Draws a published picture, centred in the box that the grid worked out for its cell.
 */
import { View, type ViewStyle } from 'react-native'
import { getImageURL } from '../../../../core/formats'
import type { GridCellProps } from '../GridPage'
import { GridPicture } from './GridPicture'

export function PictureCell({ item, style, page }: GridCellProps) {
  if (!getImageURL(item)) return null
  // String() joins a list of options with commas, so one test serves a list and a plain text
  // alike.
  const isRounded = String(item.imageOptions).includes('borda arredondada')
  return (
    <View style={[centred, style, isRounded && rounded]}>
      <GridPicture item={item} width={style.width ?? page.columnWidth} press={page.press} />
    </View>
  )
}

const centred: ViewStyle = { alignItems: 'center', justifyContent: 'center' }
const rounded: ViewStyle = { borderRadius: 5, overflow: 'hidden' }
