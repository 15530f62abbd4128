import type { PublishedItem, PublishedPage } from '../../../content_engine'
import { Touchable } from '../../../design_kit'
import { PublishedPicture } from '../../media/pictures/PublishedPicture'

/** A picture of a grid; one with a link can be pressed. */
export function GridPicture({ item, width, press }: GridPictureProps) {
  const picture = <PublishedPicture item={item} width={width} />
  if (!item.linkUrl && !item.link) return picture
  return <Touchable onPress={() => press(item)}>{picture}</Touchable>
}
type GridPictureProps = Pick<PublishedPage, 'press'> & { item: PublishedItem; width: number }
