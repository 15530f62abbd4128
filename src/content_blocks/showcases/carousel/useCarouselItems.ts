import {
  carouselHelper,
  findPublishedType,
  textsOf,
  type CarouselProduct,
  type PublishedItem,
} from '../../../content_engine'
import type { Publication } from '../../../core/api'
import { orElse } from '../../../core/failures'
import { useLoad } from '../../../core/loading'

/** A product, a show of the television programme or a video. */
export type CarouselItem = Partial<CarouselProduct> & Omit<PublishedItem, keyof CarouselProduct>

/** A published carousel; on the home page its items come along. */
export type CarouselContent = PublishedItem & { items?: CarouselItem[] }

/** The items of a carousel: those that came along, else its children or what its tag finds. None while they load, or where there are none. */
export function useCarouselItems(
  content: CarouselContent | undefined,
  publication: Publication | null | undefined,
  preferredPaymentOption?: string,
) {
  const given = content?.items?.length ? content.items : undefined
  const component: CarouselContent | undefined = given ? content : publication?.component
  const { state } = useLoad('', async () => (given ? [] : loadItems(component, preferredPaymentOption)))
  const items = given ?? (state.status === 'ready' ? state.data : [])
  const isFound = !given && !component?.children?.length
  const { productsToShow, showcaseTitle, title, buttonText } = textsOf(component)
  const shown = isFound ? items.slice(0, Number(productsToShow) || 10) : items
  const loading = !given && state.status === 'loading'
  return { loading, items, shown, title: showcaseTitle || title, actionTitle: buttonText }
}

/** A carousel holds products, or shows and videos: the first of its items that has a known type tells which. */
export const holdsProducts = (items: PublishedItem[]) =>
  items.find(({ type }) => findPublishedType(type))?.type === 'zemba-product'

const loadItems = (component: CarouselContent = {}, preferredPaymentOption = '') =>
  orElse<CarouselItem[], never[]>('ZembaCarousel error: ', [], async () => {
    const { children } = component
    if (children?.length) {
      if (!holdsProducts(children)) return children
      return (await carouselHelper.getProducts(children, preferredPaymentOption)) ?? []
    }
    const { tag, sortBy } = textsOf(component, 'tag', 'sortBy')
    if (!tag) return []
    return carouselHelper.getIdsFromTag(tag, carouselHelper.getSortByParam(sortBy), preferredPaymentOption)
  })
