import { products } from './catalogue/products'
import { searchProducts } from './catalogue/search'
import { toneOf } from './publications/brandTone'
import { backEnd } from './world'

/** Sponsored products and banners by placement, and the beacons that count them. */
export const ads = backEnd()
  .get('/ads/:brand', (context) => {
    const { placements = '{}', size = '4', term = '', category_id } = context.req.query()
    const { origin, world } = context.var
    const wanted = JSON.parse(placements) as { displays?: { id: string }[] }
    const beacon = (kind: string, id: string) => `${origin}${world.path}/ads/beacon/${kind}/${id}`
    if (wanted.displays) {
      const { colour } = toneOf(context.req.param('brand'))
      const picture = `${origin}/pictures/banner/750x240/${colour}/headphone/Sonary/som que envolve.svg`
      return context.json({
        displays: wanted.displays.map(({ id }) => ({
          id,
          imageUrl: encodeURI(picture),
          navigationUrl: 'categoria/celulares/fones',
          impressionBeacon: beacon('impression', 'sonary'),
          clickBeacon: beacon('click', 'sonary'),
        })),
      })
    }
    const filters = category_id ? [{ id: 'category.id', value: category_id }] : []
    const found =
      term || category_id ? searchProducts({ content: category_id ? '' : term, filters }) : products.slice(40)
    const sponsored = found
      .slice(0, Number(size))
      .map(({ id }) => ({ id, url: beacon('click', id), queryString: `chave=ads_${id}` }))
    return context.json(
      Object.fromEntries(
        Object.keys(wanted).map((name) => [name, { title: 'Publicidade', products: sponsored }]),
      ),
    )
  })
  .on(['GET', 'POST'], '/beacon/:kind/:id', (context) => context.body(null, 204))
