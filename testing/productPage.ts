import { productEndpoints } from '../preview/shell/productEndpoints'
import { loadConfiguration } from '../src/product_page/store/configuration'
import { stackOf, type RouteParams } from '../src/product_page/store/navigation'
import { createProductStore, openPageStore } from '../src/product_page/page/pageStore'
import { world } from './phone'

// Back ends that aren't simulated yet. Tests define their answers.
const unknown = ['description', 'productReviewsBFF', 'questions', 'region', 'report', 'ivu']
const endpoints = {
  ...Object.fromEntries(unknown.map((name) => [name, `${world}/${name}/`])),
  ...productEndpoints(world),
}

/** The store of a product's page, for tests of its actions. Start the phone first. */
export function openProductStore(params: RouteParams, { feature = {}, shared = createProductStore() } = {}) {
  const page = openPageStore(stackOf('produto', params), shared)
  page.dispatch(loadConfiguration({ endpoints, feature }))
  return page
}
