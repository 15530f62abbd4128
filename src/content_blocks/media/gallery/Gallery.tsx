/*
 * Chooses between two sources of slides. With a hotsite the content is published items, which
 * galleryHelper turns into slides before they show; with just a model the content already is
 * slides and goes straight to Slideshow. If both are given the hotsite decides the slides, while
 * the label goes by the model.
 */
import { PublicationLabel, type FlexTessikModel, type PublishedItem } from '../../../content_engine'
import type { Publication } from '../../../core/api'
import { useLoad } from '../../../core/loading'
import { galleryHelper } from './galleryHelper'
import type { GallerySlide } from './GallerySlide'
import { Slideshow, type SlideshowProps } from './Slideshow'

/** A slideshow over the whole width: made ready by the home page, or as published on another page. */
export function Gallery({
  content,
  hotsite,
  flexTessikModel: model,
  screen = 'hotsite',
  ...show
}: GalleryProps) {
  // Content comes as a bare list or as an object with children; none at all gives an empty list.
  const items = Array.isArray(content) ? content : (content?.children ?? [])
  if (!hotsite && !model) return null
  return (
    <>
      <PublicationLabel configs={show.configs} publication={model ? null : hotsite} model={model} />
      {hotsite ? (
        <PublishedSlideshow {...show} items={items} screen={screen} />
      ) : (
        <Slideshow {...show} slides={items as GallerySlide[]} />
      )}
    </>
  )
}
type GalleryProps = Omit<SlideshowProps, 'slides'> & {
  content?: Content | { children?: Content }
  hotsite?: Publication | null
  flexTessikModel?: FlexTessikModel
  screen?: string
}
type Content = GallerySlide[] | PublishedItem[]

type PublishedProps = Omit<SlideshowProps, 'slides'> & { items: PublishedItem[]; screen: string }

function PublishedSlideshow({ items, screen, ...show }: PublishedProps) {
  // Names the load by the items and their order: 'a' and 'b' give 'a,b'.
  const key = items.map(({ _id, productId }) => _id ?? productId).join()
  const { state } = useLoad(key, () => galleryHelper(items, screen))
  // While loading, or after a failure, an empty slideshow still holds the gallery's height.
  return <Slideshow {...show} slides={(state.status === 'ready' && state.data) || []} />
}
