/*
 * Answers the feed's requests that aren't lists of products. Each route reads its parameters,
 * looks the data up in the catalogue or a sibling module, and wraps it in the shape the feed
 * expects. The request's origin is passed along because picture addresses are built as absolute
 * ones.
 */
import { findProduct } from '../catalogue/products'
import { scoreOf, sellers, storeChain } from '../catalogue/sellers'
import { backEnd } from '../world'
import { exploreProduct } from './product'
import { profilesFor } from './profiles'
import { tutorial } from './tutorial'

/** The feed's own data besides lists of products: profiles, its tutorial, a single product, its seller. */
export const explore = backEnd()
  .get('/tutorial', (context) => context.json({ onboarding: { component: tutorial(context.var.origin) } }))
  .get('/:page{profiles(?:_.+)?}', (context) => {
    // Leaves the part after the prefix: 'profiles_livros' becomes 'livros', and plain 'profiles'
    // becomes an empty text, which gets the general profiles.
    const sitePage = context.req.param('page').replace(/^profiles_?/, '')
    return context.json({ customer_clusters: { component: profilesFor(sitePage, context.var.origin) } })
  })
  .get('/product', (context) => {
    const { world, origin } = context.var
    const ids = (context.req.query('productIds') ?? '').split(',')
    // Ids without a product are dropped rather than failing the request, so the answer can be
    // shorter than the list asked for.
    return context.json(
      ids.flatMap((id) => findProduct(id) ?? []).map((product) => exploreProduct(product, world, origin)),
    )
  })
  .get('/seller/:id', (context) => {
    const seller = [...sellers, storeChain].find(({ id }) => id === context.req.param('id'))
    if (!seller) return context.json({ error: 'Vendedor não encontrado' }, 404)
    const { id, name, city, state } = seller
    // The doubled backslashes below put a backslash and the letter n into the texts, not a line
    // break.
    return context.json({
      id,
      name,
      logo: `${context.var.origin}/pictures/bag/2f6fd0.svg`,
      rating: { score: scoreOf(id) },
      aboutStore: `${name} vende de ${city}, ${state}, para todo o Brasil.\\nAtendimento de segunda a sábado.`,
      deliveryPolicy: 'Os pedidos saem em até 2 dias úteis.\\nO rastreio chega por e-mail.',
      returnPolicy: 'Troca grátis em até 7 dias depois da entrega.',
    })
  })
