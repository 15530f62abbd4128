/** The variants of the feed, by their names at the back ends, each with its page name in analytics. */
const pages = {
  'product-feed': 'RecommendationList',
  'tinder-worlds': 'Tinder',
  'tinder-books': 'Tinder:Livros',
} as const

export type Flow = keyof typeof pages
export const getPageName = (flow: Flow) => pages[flow]
