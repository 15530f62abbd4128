import type { PublishedItem } from '../../../content_engine'
import { getSelectedImageURL } from '../../../core/formats'
import { useProportions } from '../../../design_kit'

type Sizes = Partial<Record<string, { width?: number; height?: number }>>

/**
 * The first picture that a published item has, with its width to height: as published, else as measured, and until then
 * the usual one of its place.
 */
export function usePublishedPicture(item: PublishedItem | null | undefined, usual?: number) {
  const name = getSelectedImageURL(item)
  const address = name ? (item?.[name] as string) : undefined
  const { width, height } = (name && (item?.meta as Sizes | undefined)?.[name]) || {}
  const published = width && height ? width / height : undefined
  const measured = useProportions(published ? undefined : address, usual)
  return { address, ratio: published ?? measured }
}
