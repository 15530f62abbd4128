import { textsOf, type PublishedItem } from '../../../content_engine'
import { BrandManager, type BrandKey } from '../../../core/brand'
import { Image } from '../../../design_kit'
import { screenWidth } from '../../../platform/screenSize'
import { CoverWithPins, type CoverWithPinsProps } from '../../media/banner/CoverWithPins'

/** An option's picture; products that were published with it stand on it as pins. */
export function CoverPicture({ cover, ...page }: CoverPictureProps) {
  if (cover.children?.some((child) => child?.type === 'floating-offer')) {
    return (
      <CoverWithPins key={cover._id} {...page}>
        {cover}
      </CoverWithPins>
    )
  }
  const width = screenWidth() - 50
  const size = isCut[BrandManager.brand] ? { width, height: width / 3.73 } : {}
  const { imgCover, coverTitle } = textsOf(cover)
  return <Image src={imgCover} imageLabel={coverTitle} {...size} />
}
type CoverPictureProps = Omit<CoverWithPinsProps, 'children'> & { cover: PublishedItem }
/** Whether pictures are cut to one shape. */
const isCut: Record<BrandKey, boolean> = { ovra: false, teka: false, pilo: false, vrun: true }
