/*
 * Draws a result's children in their published order. Carousels are drawn here, so that they can
 * take the look the caller passes, and are left out when they have no products; other types go to
 * `drawPublished` without that look.
 */
import { Fragment } from 'react'
import { View } from 'react-native'
import { drawPublished, pageOf, within } from '../../../content_engine'
import { BrandManager, type BrandKey } from '../../../core/brand'
import { ZembaCarousel, type ZembaCarouselProps } from '../../showcases/carousel/ZembaCarousel'
import type { ResultProps } from './ResultProps'

/** What editors published under a result: products to begin with, and blocks of any kind. */
export function ResultBlocks({ block, page, ...look }: ResultBlocksProps) {
  // Without a list there is no box either. An empty list still draws the box, whose margins with
  // ovra take 20 above and 20 below.
  if (!Array.isArray(block.children)) return null
  return (
    <View style={{ backgroundColor: 'white', marginVertical: margins[BrandManager.brand] }}>
      {block.children.filter(Boolean).map((child, place) => (
        <Fragment key={child._id ?? place}>
          {child.type !== 'zemba-carousel' ? (
            drawPublished(child, within(pageOf(page), 'page'))
          ) : child.children?.length ? (
            <ZembaCarousel
              {...look}
              ignoreStyle
              configs={page.configs}
              hotsite={{ component: child }}
              content={child}
            />
          ) : null}
        </Fragment>
      ))}
    </View>
  )
}
type ResultBlocksProps = Pick<ResultProps, 'block' | 'page'> &
  Pick<ZembaCarouselProps, 'showCellBackground' | 'carouselContainerStyle'>
const margins: Record<BrandKey, number> = { ovra: 20, teka: 0, pilo: 0, vrun: 0 }
