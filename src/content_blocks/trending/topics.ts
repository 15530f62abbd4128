import { carouselHelper, type CarouselProduct } from '../../content_engine'
import { TessikService, type ComponentData } from '../../core/api'
import { BrandManager } from '../../core/brand'
import { extrasOf } from '../../core/config'

export type Topic = { text: string; slot?: string }

/** Where the products of the topics at the top are published. The others lead nowhere. */
const slots = ['contentTop1', 'contentMiddle1', 'contentBottom1']

/** The ranking, the hottest topic first; a place without a text keeps its slot. */
export const topicsOf = (component: ComponentData | undefined): Topic[] =>
  [1, 2, 3, 4, 5, 6].map((place) => {
    const text = component?.[`googleTrendingTopic${place}`]
    return { text: typeof text === 'string' ? text : '', slot: slots[place - 1] }
  })

export type Shelf = { title: string; products: CarouselProduct[] }

/** What editors publish for a topic. */
export async function loadShelf(slot: string): Promise<Shelf> {
  const { homeBookerSitePage: page = 'hotsite/booktrends' } = extrasOf<{ homeBookerSitePage: string }>(
    'hotsite',
  )
  const path = `${slot}/${BrandManager.brandName}/${page}`
  const publication = await new TessikService('hotsite').fetchPublication(path)
  const { title = '', children } = publication?.component ?? {}
  const products = await carouselHelper.getProducts(children ?? [])
  if (!products?.length) throw new Error('Assunto sem produtos')
  return { title, products }
}
