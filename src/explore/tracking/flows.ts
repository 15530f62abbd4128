/** The ways in which the feed deals its products, as back ends know them, each with the name of its page. */
const pages = {
  'product-feed': 'RecommendationList',
  'tinder-worlds': 'Tinder',
  'tinder-books': 'Tinder:Livros',
} as const

export type Flow = keyof typeof pages
export const getPageName = (flow: Flow) => pages[flow]
