import type { ComponentData, Publication } from '../../core/api'
import { getImageURL } from '../../core/formats'
import { extraParams } from '../../core/links'

/** A published block as the content renderer takes it. */
export type FlexTessikModel = {
  type?: string
  /** The slot that it was published in. */
  position?: string
  content: { children?: unknown }
  /** What the editors call it. */
  tessikInfo: { tessikName?: string; tessikType?: string }
  component?: ComponentData
  /** A ready grid, of a published navigation alone. */
  data?: unknown
}

export const setupModel = (
  type?: string,
  position?: string,
  children?: unknown,
  tessikName?: string,
  tessikType?: string,
): FlexTessikModel => ({ type, position, content: { children }, tessikInfo: { tessikName, tessikType } })

/** A banner made of the publication's first item. */
export function setupBannerContent({ position, component, name, kelmBanner }: Publication) {
  const [item] = component?.children ?? []
  if (!item) return setupModel('banner', position)
  const banner = {
    link: item.linkUrl,
    image: getImageURL(item),
    kelmBanner,
    extraParams: extraParams(item),
  }
  return setupModel('banner', position, banner, name, component?.type)
}

/** The grid that a published navigation is drawn as. */
export const setupZembaNavigation = ({ _id: id, children }: ComponentData) => ({
  id,
  isZembaNavigation: true,
  content: { textStyle: 'center', outerHorizMargin: true, numberOfColumns: 3, children },
})
