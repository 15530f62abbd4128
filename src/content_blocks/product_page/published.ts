import { productPageType } from './onProductPage'
import { PublicationColumn, PublicationGrid } from './PublicationGrid'
import { LegacyImage } from './PublicationImage'
import { HtmlBlock, VipBuyTogether } from './PublicationTexts'

// Types that only product pages show. The others look there as they say beside their own blocks.

export const column = productPageType(() => PublicationColumn)
export const olderGrid = productPageType(() => PublicationGrid)
export const olderImage = productPageType(() => LegacyImage)
export const markup = productPageType(() => HtmlBlock)
export const service = productPageType(() => VipBuyTogether)
