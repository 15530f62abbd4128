import { screenWidth, type PublishedItem } from '../../../content_engine'
import { BrandManager } from '../../../core/brand'
import {
  getProductIdFromLink,
  isProductPageLink,
  openNavigationDeeplink,
  openProductPage,
} from '../../../core/links'
import { BannerCard, type BannerCardProps } from '../../../design_kit'

type DepartmentFields = Pick<
  BannerCardProps,
  | 'url'
  | 'ivu'
  | 'image'
  | 'imageLabel'
  | 'mainTitle'
  | 'topInfo'
  | 'highlightedInfo'
  | 'bottomInfo'
  | 'variant'
> & { buyButton?: string }

/** A department's offer as a card. A low gallery has room for the picture only beside the texts. */
export function GalleryDepartmentSlide({ component, galleryHeight }: GalleryDepartmentSlideProps) {
  const { url, ivu, image, imageLabel, mainTitle, topInfo, highlightedInfo, bottomInfo, variant, buyButton } =
    component as DepartmentFields
  function open() {
    const { brand } = BrandManager
    const productId = isProductPageLink(url) && getProductIdFromLink(url)
    if (productId) void openProductPage(brand, productId)
    else if (url) void openNavigationDeeplink({ brand }, url)
  }
  return (
    <BannerCard
      {...{ image, imageLabel, mainTitle, topInfo, highlightedInfo, bottomInfo, buyButton }}
      variant={galleryHeight < screenWidth() ? 'horizontal' : variant}
      ivu={ivu === 'Sem selo' ? undefined : ivu}
      onPress={open}
    />
  )
}
type GalleryDepartmentSlideProps = { component: PublishedItem; galleryHeight: number }
