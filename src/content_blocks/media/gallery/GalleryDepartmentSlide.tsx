import { screenWidth, type PublishedItem } from '../../../content_engine'
import { BrandManager } from '../../../core/brand'
import { orProduct, targetOf, useOpener } from '../../../core/links'
import { BannerCard, type BannerCardProps } from '../../../design_kit'

type DepartmentFields = Pick<
  BannerCardProps,
  'ivu' | 'image' | 'imageLabel' | 'mainTitle' | 'topInfo' | 'highlightedInfo' | 'bottomInfo' | 'variant'
> & { buyButton?: string }

/** A department's offer as a card. A low gallery has room for the picture only beside the texts. */
export function GalleryDepartmentSlide({ component, galleryHeight }: GalleryDepartmentSlideProps) {
  const { ivu, image, imageLabel, mainTitle, topInfo, highlightedInfo, bottomInfo, variant, buyButton } =
    component as DepartmentFields
  const open = useOpener({ brand: BrandManager.brand })
  return (
    <BannerCard
      {...{ image, imageLabel, mainTitle, topInfo, highlightedInfo, bottomInfo, buyButton }}
      variant={galleryHeight < screenWidth() ? 'horizontal' : variant}
      ivu={ivu === 'Sem selo' ? undefined : ivu}
      onPress={() => open(orProduct(targetOf(component, ['url'])))}
    />
  )
}
type GalleryDepartmentSlideProps = { component: PublishedItem; galleryHeight: number }
