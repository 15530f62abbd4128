import type { Publication } from '../../../core/api'
import { getImageURL } from '../../../core/formats'
import { extraParams } from '../../../core/links'
import { setupModel } from '../../../listing'

/** The picture that editors publish above the offers, as the home prepares its banners. */
export function publishedBanner({ name, position, component }: Publication = {}) {
  const picture = component?.children?.[0]?.children?.[0]
  if (!picture) return undefined
  const item = {
    link: picture.linkUrl as string | undefined,
    image: getImageURL(picture),
    title: picture.title,
    extraParams: extraParams(picture),
  }
  return { item, model: { ...setupModel('banner', position, item, name, component?.type), component } }
}
