import { crumb, numberOf } from './catalogue/categories'
import { departments, wholeShop } from './catalogue/departments'
import { products } from './catalogue/products'
import { plain } from './catalogue/plain'
import type { Filter } from './catalogue/search'
import { sellers } from './catalogue/sellers'
import { findSitePage } from './publications/sitePages'

type Crumb = { id: string; name: string }
type Page = { type: string; id: string; name: string; url: string; breadcrumb: Crumb[]; filters?: Filter[] }

export const vehicleCategory = numberOf('automotivo')
export const siteName = (text: string) => plain(text).replaceAll(' ', '-')

const categories = [wholeShop, ...departments].flatMap((department): Page[] => [
  {
    type: 'category',
    id: department.id,
    name: department.title,
    url: `/categoria/${department.id}`,
    // Without a breadcrumb a page lists products at once, not subcategories.
    breadcrumb: department === wholeShop ? [] : [crumb(department)],
  },
  {
    type: 'category',
    id: department.id,
    name: department.title,
    url: `/categoria/${department.id}/${wholeShop.id}`,
    breadcrumb: [],
  },
  ...department.kinds.map((kind) => ({
    type: 'category',
    id: kind.id,
    name: kind.title,
    url: `/categoria/${department.id}/${kind.id}`,
    breadcrumb: [crumb(department), crumb(kind)],
  })),
])
const makers = [...new Set(products.map(({ maker }) => maker))].map((maker): Page => {
  const id = siteName(maker)
  return { type: 'brand', id, name: id, url: `/marca/${id}`, breadcrumb: [{ id, name: maker }] }
})
const stores = sellers.map(({ id, name }): Page => {
  const filters = [{ id: 'seller', value: id, fixed: true }]
  return { type: 'seller', id, name, url: `/lojista/${siteName(name)}`, breadcrumb: [{ id, name }], filters }
})
/** The page that a basket below its store's minimum leads to, with what the shop itself sells. */
const ownStores = stores.slice(0, 1).map((store): Page => {
  const [id, name] = ['lojas-ovrana', 'Lojas Ovrana']
  return { ...store, name, url: `/lojista/${id}`, breadcrumb: [{ id, name }] }
})
const departmentsOfStores = stores.flatMap((store) =>
  departments.map(({ id, title }) => ({
    ...store,
    url: `${store.url}/c/${siteName(title)}`,
    filters: [...(store.filters ?? []), { id: 'category.id', value: id, fixed: true }],
  })),
)
const known = [...categories, ...makers, ...stores, ...ownStores, ...departmentsOfStores]

/** Parameters of requests and screens, which are no part of a page's address. */
const isOfRequest = /^(?:c_.*|options|preferredFreightOptionId|title|comboType)$/

type SpecialPage = { type?: string; id: string; title: string; url?: string }

/** Pages that have their own template in the app. */
const special: SpecialPage[] = [
  { type: 'offer', id: 'oferta-do-dia', title: 'Oferta do dia', url: '/hotsite/oferta-do-dia' },
  { type: 'tvoffer', id: 'ofertasdatv', title: 'Ofertas da TV' },
  { type: 'garage', id: 'garagem', title: 'Minha garagem' },
  { id: 'lojistas-locais', title: 'Lojistas da sua região' },
]

/** The page at a path of the shop's site: a category, maker, seller, campaign or search. */
export function pageAt(link: string) {
  const [address = '', queryText] = link.split(/\?(.*)/s)
  const path = `/${address.replace(/^\/+|\/+$/g, '')}`
  const given = [...new URLSearchParams(queryText)].filter(([name]) => !isOfRequest.test(name))
  const query = Object.fromEntries(given)
  const search = given.length ? `?${new URLSearchParams(given)}` : ''
  if (path.startsWith('/busca')) return searchPage(query.rc ?? query.s_term ?? path.slice(7), given)

  const last = path.split('/').at(-1) ?? ''
  const isCategory = path.startsWith('/categoria/')
  const page =
    known.find(({ url }) => url === path) ??
    categories.find(({ id }) => isCategory && (id === last || numberOf(id) === last))
  if (page) {
    const own = given.filter(([name]) => name === 'filter').flatMap(([, text]) => chosen(`[${text}]`))
    const filters = [...(page.filters ?? []), ...own, ...chosen(query.filtro)]
    return { ...described(page), url: page.url + search, filters }
  }
  const found = special.find(({ id }) => id === last) ?? findSitePage(last)
  if (!found) return undefined
  const { type = 'hotsite', id, title: name, url = path }: SpecialPage = found
  return described({ type, id, name, url: url + search, breadcrumb: [{ id, name }] })
}

const described = (page: Page) => ({
  ...page,
  seo: { canonical: page.url, h1: page.breadcrumb.at(-1)?.name ?? page.name, title: page.name },
})

/** The page of a search, with the other parameters of its link, such as filters. */
function searchPage(content: string, given: [string, string][]) {
  const term = encodeURIComponent(content)
  const others = given.filter(([name]) => !['rc', 's_term', 'sourcetype'].includes(name))
  const more = others.map(([name, value]) => `&${name}=${encodeURIComponent(value)}`).join('')
  const url = `/busca?s_term=${term}${more}&sourcetype=search`
  const seo = { canonical: `/busca/${term}`, h1: content }
  return { type: 'search', id: '', name: content, url, breadcrumb: [], content, seo }
}

/** The filters in a link, which customers may remove. */
function chosen(text = '[]'): Filter[] {
  try {
    return (JSON.parse(text) as Filter[]).map((filter) => ({ ...filter, fixed: false }))
  } catch {
    return []
  }
}
