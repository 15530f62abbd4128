import type { PublishedItem } from '../../../content_engine'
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

/** A department's offer as a card. */
export function GalleryDepartmentSlide({ component }: { component: PublishedItem }) {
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
      {...{ image, imageLabel, mainTitle, topInfo, highlightedInfo, bottomInfo, variant, buyButton }}
      ivu={ivu === 'Sem selo' ? undefined : ivu}
      onPress={open}
    />
  )
}
