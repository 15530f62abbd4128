/*
 * Plays the recommendation vendor: it opens a session, accepts users and events without storing
 * them, and answers with random products. `recommend` narrows the catalogue to the requested
 * categories, draws from it and returns ids only.
 */
import { products } from '../catalogue/products'
import { random } from '../catalogue/random'
import { searchProducts } from '../catalogue/search'
import { backEnd, type BackEndContext } from '../world'

/** Recommends products of the requested categories, different ones with each request. */
function recommend(context: BackEndContext) {
  const { category_id = '', count = '0' } = context.req.query()
  const { world } = context.var
  // The counter is kept in the world, so it carries on from one request to the next. It is raised
  // before use, so the first request is number 1.
  const requests = world.keep('feed-requests', () => ({ count: 0 }))
  requests.count++
  const filters = category_id
    .split(',')
    .filter(Boolean)
    .map((value) => ({ id: 'category.id', value }))
  // Without categories the whole catalogue is open to the draw.
  const found = filters.length ? searchProducts({ filters }) : products
  const chance = random(requests.count)
  // A product can be drawn twice, and the set below removes repeats, so drawing 7, 3, 7 yields two
  // recommendations. `count` is an upper limit, not a promise. With nothing found the length is 0
  // and `pick` isn't called.
  const chosen = Array.from({ length: Math.min(Number(count), found.length) }, () => chance.pick(found))
  return context.json({
    request_id: `recomendacao-${requests.count}`,
    data: { recommendations: [...new Set(chosen)].map(({ id }) => ({ site_product_id: id })) },
  })
}

/** The feed's outside recommendation vendor, which learns from what customers like. */
export const feedVendor = backEnd()
  .get('/SocialGenomix/recommendations/init/jsonp', (context) =>
    context.json({ session_id: 'sessao-do-feed' }),
  )
  .on('GET', ['/SocialGenomix/recommendations/products', '/SocialGenomix/recommendations/any'], recommend)
  .on('POST', ['/SocialGenomix/Users', '/SocialGenomix/Events'], (context) => context.json({ status: 'ok' }))
