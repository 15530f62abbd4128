import { textsOf, type PublishedItem } from '../../content_engine'
import { extraParams } from '../../core/links'

/** The published stories. One without pictures has nothing to show. */
export const readStories = (component: PublishedItem | undefined) =>
  (component?.children ?? []).flatMap((story) => {
    const pictures = (story?.children ?? []).filter(Boolean)
    if (!pictures.length) return []
    const { _id: id = '', storyTitle: title = '', storyCover: cover } = textsOf(story)
    const slides = pictures.map((picture) => {
      const { small: address, hotsite: link } = textsOf(picture)
      return { address, link }
    })
    /** All links of a story belong to the campaign of its first picture. */
    return { id, title, cover, slides, marks: extraParams(pictures[0]) }
  })
export type Story = ReturnType<typeof readStories>[number]
