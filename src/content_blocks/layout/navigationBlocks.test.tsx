/*
 * Draws the chooser of covers and the navigation tabs on a simulated phone and follows what a user
 * does with them. Published blocks are written as plain objects, presses end in a mock handler,
 * and tracking is read back from the calls that the phone's shell records. Some results come late,
 * such as loaded blocks or the panel's delayed press, so those tests wait for them.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native'
import { startPhone } from '../../../testing/phone'
import type { PublishedItem } from '../../content_engine'
import { ZembaNavigationTabs } from './navigation_tabs/ZembaNavigationTabs'
import { ZembaSelectShowcase } from './select_showcase/ZembaSelectShowcase'

const configs = { brand: 'pilo' as const }
/**
 * Keeps the arguments of tracking calls only, in the order they were made, so that other calls to
 * the shell do not disturb the comparisons.
 */
const states = ({ shell }: ReturnType<typeof startPhone>) =>
  shell.calls.filter(({ operation }) => /^track(State|ADBAction)$/.test(operation)).map(({ args }) => args)

describe('the chooser of covers', () => {
  const sala = { linkName: 'Sofás', linkUrl: 'categoria/sofas' }
  // The two options differ in shape: the first has its cover's fields on itself, the second has
  // cover and list as typed children.
  const options: PublishedItem[] = [
    { coverTitle: 'Quarto', title: 'quarto', coverDescription: 'Camas', children: [{ linkName: 'Camas' }] },
    {
      type: 'zemba-select',
      selectText: 'Sala',
      title: 'sala',
      children: [
        {
          type: 'zemba-select-showcase-cover',
          coverTitle: 'Para a sala',
          coverDescription: 'Sofás e poltronas',
          coverBtnText: 'ver tudo',
          coverUrl: 'hotsite/sala',
        },
        { type: 'zemba-select-showcase-list', children: [sala] },
      ],
    },
  ]

  test('shows the chosen option, opens its links, and counts what is read', () => {
    const phone = startPhone()
    const press = jest.fn()
    phone.draw(
      <ZembaSelectShowcase department="casa" configs={configs} onPress={press}>
        {options}
      </ZembaSelectShowcase>,
    )
    // The first option is the one shown at the start, so the button of the second cover must not
    // be there yet.
    expect(screen.queryByText('ver tudo')).toBeNull()
    fireEvent.press(screen.getByRole('combobox'))
    fireEvent.press(screen.getByText('Sala'))
    fireEvent.press(screen.getByText('Sofás'))
    fireEvent.press(screen.getByText('ver tudo'))
    // A link is handed on just as it was published, while the cover gains a link field copied from
    // its coverUrl.
    expect(press.mock.calls).toEqual([
      [sala],
      [expect.objectContaining({ link: 'hotsite/sala', coverUrl: 'hotsite/sala' })],
    ])
    fireEvent.press(screen.getByText('leia mais'))
    // The description now stands twice, once on the cover and once in what "leia mais" opened.
    expect(screen.getAllByText('Sofás e poltronas')).toHaveLength(2)
    // Choosing an option and reading more are counted, each with the option's title and not its
    // visible text; opening the two links adds nothing to these calls.
    expect(states(phone)).toEqual([
      ['PILO:casa:selecao_de_modelo', expect.objectContaining({ selected: 'sala' })],
      ['PILO:casa:leia_mais', expect.objectContaining({ selected: 'sala' })],
    ])
  })

  test('draws nothing without options, and its title alone for one without links', () => {
    const phone = startPhone()
    phone.draw(<ZembaSelectShowcase publicationTitle="Casa">{[]}</ZembaSelectShowcase>)
    expect(screen.toJSON()).toBeNull()
    // The pattern matches any text that is not empty, so exactly one piece of text may be on the
    // screen.
    phone.draw(<ZembaSelectShowcase publicationTitle="Casa">{[{ coverTitle: 'Sala' }]}</ZembaSelectShowcase>)
    expect(screen.getAllByText(/./)).toHaveLength(1)
  })
})

describe('the tabs', () => {
  // Seven departments are one more than the six tiles of a plain list, which is what brings up the
  // row that opens the panel.
  const departments = Array.from({ length: 7 }, (_, index) => ({
    alternateText: `Loja ${index + 1}`,
    linkUrl: `loja/${index + 1}`,
  }))
  const list = { type: 'zemba-navigation-tabs-list', navigationTabsListSeeMore: 'ver todas' }
  const vitrine = { type: 'zemba-vitrine', buttonText: 'ver ofertas', buttonLink: 'hotsite/ofertas' }
  // The second tab holds tabs of its own, and the last has neither title nor children.
  const tabs: PublishedItem[] = [
    { _id: 'a', tabText: 'Ofertas', title: 'Ofertas', children: [vitrine] },
    {
      _id: 'b',
      tabText: 'Lojas',
      title: 'Lojas e Serviços',
      children: [
        { _id: 'c', type: 'tab-versao-1', tabText: 'Perto', children: [{ ...list, children: departments }] },
        { _id: 'd', type: 'tab-versao-1', tabText: 'Longe', title: 'Longe' },
      ],
    },
    { _id: 'e', tabText: 'Vazia' },
  ]

  test('carry the action of the open tab’s showcase, and count their changes', () => {
    const phone = startPhone()
    const press = jest.fn()
    phone.draw(
      <ZembaNavigationTabs department="home" configs={configs} onPress={press}>
        {tabs}
      </ZembaNavigationTabs>,
    )
    fireEvent.press(screen.getByText('ver ofertas'))
    expect(press).toHaveBeenCalledWith(vitrine)
    // "Longe" lies inside "Lojas" and can be pressed only once that tab is open, so the order of
    // the names matters.
    for (const name of ['Lojas', 'Longe', 'Vazia']) fireEvent.press(screen.getByText(name))
    expect(screen.queryByText('ver ofertas')).toBeNull()
    // The value comes from the title, not from the tab's text: "Lojas e Serviços" becomes
    // lojas_e_servicos, and a tab without a title counts as an empty text. "Perto", open without a
    // press, is not counted.
    expect(states(phone)).toEqual([
      ['PILO:home:tab', { value: 'lojas_e_servicos' }],
      ['PILO:home:tab', { value: 'longe' }],
      ['PILO:home:tab', { value: '' }],
    ])
  })

  const tv = { type: 'zemba-image', title: 'TVs', small: 'http://tv', linkUrl: 'tvs' }
  test.each<PublishedItem>([
    { type: 'zemba-product-grid', children: [{ productId: '1291000' }] },
    { type: 'product-showcase', productId: '1291000' },
    { type: 'zemba-qarvads-media-display', title: 'home-topo' },
    { type: 'zemba-banner-timer', children: [tv, { type: 'zemba-timer' }] },
  ])('hold blocks that read what they were published with: %j', async (block) => {
    startPhone().draw(
      <ZembaNavigationTabs configs={configs}>
        {[{ tabText: 'Ofertas', children: [block] }]}
      </ZembaNavigationTabs>,
    )
    // Some blocks load before they draw, so the buttons are awaited; the query fails if none
    // appears.
    expect(await screen.findAllByRole('button')).not.toHaveLength(0)
  })

  test('show six departments, and all in a panel that closes before one opens', async () => {
    const phone = startPhone()
    const press = jest.fn()
    // The initial page is a text counted from zero: "1" opens "Lojas", whose first inner tab holds
    // the departments.
    phone.draw(
      <ZembaNavigationTabs tabsInitialPage="1" configs={configs} onPress={press}>
        {tabs}
      </ZembaNavigationTabs>,
    )
    expect(screen.getAllByText(/^Loja \d/)).toHaveLength(6)
    fireEvent.press(screen.getByText('ver todas'))
    // No department was given, so its place between the colons stays empty.
    expect(states(phone)[0]).toEqual(['PILO::escolha_seus_produtos', expect.anything()])
    fireEvent.press(screen.getByLabelText('Loja 7'))
    // The press is held back while the panel closes, so nothing may have arrived yet; the handler
    // gets the seventh department shortly after.
    expect(press).not.toHaveBeenCalled()
    await waitFor(() => expect(press).toHaveBeenCalledWith(departments[6]))
  })
})
