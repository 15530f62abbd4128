import { authors } from '../catalogue/books'
import { page } from './blocks'

/** A short text about a book's author, with a portrait; undefined for other names. */
export function authorNote(name: string, origin: string) {
  const about = new Map(Object.entries(authors)).get(name)
  if (!about) return undefined
  const colour = ['2f6fd0', '2f9e6b', 'd13b3b', 'a88bd6'][name.length % 4]
  return page('autor', {
    contenttop1: {
      type: 'zemba-media-banner',
      bannerTitle: name,
      bannerDescription: about,
      productImage: `${origin}/pictures/writer/${colour}.svg`,
    },
  }).contenttop1
}
