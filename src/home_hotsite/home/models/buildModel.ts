import { galleryHelper } from '../../../content_blocks'
import { carouselHelper, type PageEntry } from '../../../content_engine'
import type { ComponentData, Publication } from '../../../core/api'
import { getImageURL } from '../../../core/formats'
import { extraParams } from '../../../core/links'
import { setupModel } from '../../../listing'
import type { HomeConfigs } from '../homeStore'
import { offersModel } from './offers'

/** What the model of a component holds; where that is absent, nothing shows. */
type Content = (component: ComponentData) => unknown

const withMarks: Content = (component) => ({ ...component, ...extraParams(component) })
const childrenOf: Content = ({ children }) => children ?? []

const slides: Content = ({ children }) => children?.length && galleryHelper(children.slice(0, 5), 'home')

const banner: Content = ({ children, videoId }) => {
  const item = children?.[0]
  return (
    item && {
      link: item.linkUrl,
      image: getImageURL(item),
      videoId,
      extraParams: extraParams(item),
    }
  )
}

const departments: Content = (component) => {
  const { children, link } = component
  return children?.length && { component, link, departments: children }
}

const liveProduct: Content = (component) => {
  const { sitePage, videoId } = component
  return { sitePage, videoId, extraParams: extraParams(component) }
}

async function carousel(component: ComponentData) {
  const { children } = component
  if (!children?.length) return undefined
  const items = children[0]?.type === 'zemba-product' ? await carouselHelper.getProducts(children) : children
  return items?.length ? { ...component, items, extraParams: extraParams(component) } : undefined
}

/** The published types that are prepared for the home: the type of their model, and what that holds. */
const contents = new Map<string, [type: string, content: Content]>([
  ['zemba-slideshow', ['gallery', slides]],
  ['zemba-banner', ['banner', banner]],
  ['top-departamentos', ['top-departamentos', departments]],
  ['account-config-wrapper', ['account-config', childrenOf]],
  ['zemba-programming-guide', ['zemba-programming-guide', childrenOf]],
  ['zemba-banner-live-product', ['banner-live-product', liveProduct]],
  ['zemba-carousel', ['zemba-carousel', carousel]],
  ['cross-cupom', ['cross-cupom', withMarks]],
  ['cross-explore', ['cross-explore', (component) => component]],
  ['zemba-select-showcase', ['zemba-select-showcase', withMarks]],
  ['zemba-navigation-tabs', ['zemba-navigation-tabs', withMarks]],
])

/** The published type, however editors wrote it. */
export const typeOf = ({ component }: Publication) => String(component?.type).toLowerCase()

/** The model of a publication; types without one of their own stay as they were published. */
export async function buildModel(publication: Publication, configs: HomeConfigs): Promise<PageEntry> {
  const { component, position, name } = publication
  const published = typeOf(publication)
  if (published === 'zemba-hot-offer') return offersModel(publication, configs)
  const known = contents.get(published)
  if (!component || !known) return publication
  const [type, contentOf] = known
  const content = await contentOf(component)
  if (!content) return null
  const model = setupModel(type, position, content, name, component.type)
  return type === 'banner' ? { ...model, component } : model
}
