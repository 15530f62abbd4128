/*
 * Sends pages with damaged fields through the simulated back end, fetchPublications and
 * drawPublished, so reading and drawing are tested together. The first test puts odd values where
 * a text belongs and looks for the products on screen; the second compares the fetched data alone.
 */
import { act, screen } from '@testing-library/react-native'
import { startPhone } from '../../testing/phone'
import { drawPublished } from '../content_engine'
import { TessikService, type ComponentData } from '../core/api'

const phones = ['1291000', '1291001'].map((productId) => ({ type: 'zemba-product', productId }))
const show = { schedule: '10:00', scheduleTitle: 'Smartphone ao vivo' }
const picture = { title: 'Smartphone', small: 'http://pictures/a' }

/** Blocks of products, each with a text of it that an editor's tool may write as something else. */
const blocks: [field: string, component: ComponentData][] = [
  ['showcaseTitle', { type: 'zemba-carousel', children: phones }],
  ['showcaseTitle', { type: 'live-carousel', children: phones }],
  ['shelfTitle', { type: 'zemba-vitrine', viewType: 'grid', content: 'fone de ouvido', limit: 2 }],
  ['titleText', { type: 'product-showcase', productId: '1291000' }],
  ['titlePublication', { type: 'top-10-products', children: [{ productName: 'Smartphone' }] }],
  ['selectTitle', { type: 'zemba-tab-showcase', children: [{ showcaseTitle: 7, tabProd1: 1291000 }] }],
  ['componentTitle', { type: 'zemba-image-carousel', showTitles: 'sim', children: [picture] }],
  ['showTitles', { type: 'zemba-programming-guide', children: [{ children: [{ schedule: 10 }, show] }] }],
]

test.each(blocks)('products stay, whatever stands in %s of %j', async (field, component) => {
  const phone = startPhone({ brand: 'ovra' })
  // Four wrong shapes for one text: a number, null, an object and an array. They go into slot0 to
  // slot3 of one page, so a single fetch covers a whole row of the table.
  const odd = [2026, null, { text: 'Ofertas' }, ['Ofertas']]
  const page = Object.fromEntries(
    odd.map((value, slot) => [`slot${slot}`, { component: { ...component, [field]: value } }]),
  )
  await phone.breakBackEnd({ match: '/ofertas', body: page })
  const published = await new TessikService('hotsite').fetchPublications('ofertas')
  for (const publication of Object.values(published)) {
    const block = drawPublished(publication.component ?? {}, {
      place: 'page',
      screenName: 'hotsite',
      configs: { brand: 'ovra' },
      publication,
      press: () => undefined,
    })
    phone.draw(<>{block}</>)
    await act(phone.settled)
    expect((await screen.findAllByText(/phone|fone/i)).length).toBeGreaterThan(0)
    // Without this, the texts of the block before could satisfy the search for the next one.
    screen.unmount()
  }
})

test('what is no block falls away alone', async () => {
  const phone = startPhone()
  // Null and 'TV' leave the list, while the other two stay: one loses its title, an object, and
  // the other gets 2026 as '2026' and its children {} as an empty list. The slot 'meio' goes
  // altogether, since 'nada' is no publication.
  const children = [null, 'TV', { title: { text: 'Som' }, type: 'zemba-text' }, { title: 2026, children: {} }]
  await phone.breakBackEnd({ match: '/ofertas', body: { topo: { component: { children } }, meio: 'nada' } })
  expect(await new TessikService('hotsite').fetchPublications('ofertas')).toEqual({
    topo: { component: { children: [{ type: 'zemba-text' }, { title: '2026', children: [] }] } },
  })
})
