import type { PublishedItem, PublishedPage } from '../../../content_engine'
import { PublishedPicture } from '../../media/pictures/PublishedPicture'
import { LinkArea } from '../../parts/LinkArea'

/** A picture of a grid; one with a link can be pressed. */
export const GridPicture = ({ item, width, press }: GridPictureProps) => (
  <LinkArea onPress={item.linkUrl || item.link ? () => press(item) : undefined}>
    <PublishedPicture item={item} width={width} />
  </LinkArea>
)
type GridPictureProps = Pick<PublishedPage, 'press'> & { item: PublishedItem; width: number }
