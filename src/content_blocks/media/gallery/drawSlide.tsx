/*
 * Maps a slide's type to its component and connects each to the right handler of the slideshow.
 * Products go to open, pictures to openPicture, and a department opens its own link.
 */
import type { ReactElement } from 'react'
import { GalleryBannerSlide } from './GalleryBannerSlide'
import { GalleryDepartmentSlide } from './GalleryDepartmentSlide'
import { GalleryProductSlide } from './GalleryProductSlide'
import type { GallerySlide, PictureContent, PressedRecord } from './GallerySlide'
import { ProductBannerSlide } from './ProductBannerSlide'

/**
 * What the slideshow shares with its slides. Its openPicture is the page's handler if there is
 * one, else open itself.
 */
type Stage = {
  height: number
  open: (record: PressedRecord) => void
  openPicture: (content: PictureContent) => void
}

/** A slide as its type asks; one of an unknown type stays empty. */
export function drawSlide(slide: GallerySlide, { height, open, openPicture }: Stage): ReactElement | null {
  switch (slide.type) {
    case 'product':
      return <GalleryProductSlide content={slide.content} galleryHeight={height} onPress={open} />
    case 'product-banner': {
      const { content, component } = slide
      // ProductBannerSlide reports a press without an argument, so the content is bound here, and
      // with it the extraParams that open passes on.
      const press = () => open(content)
      return (
        <ProductBannerSlide product={content} component={component} galleryHeight={height} onPress={press} />
      )
    }
    case 'banner': {
      const { content, backgroundColor } = slide
      return (
        <GalleryBannerSlide {...{ content, backgroundColor }} galleryHeight={height} onPress={openPicture} />
      )
    }
    case 'department':
      return <GalleryDepartmentSlide component={slide.component} galleryHeight={height} />
    // Gallery casts its content to slides without checking, so another type can still arrive at
    // run time.
    default:
      return null
  }
}
