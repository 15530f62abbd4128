import { fireEvent, screen, waitFor } from '@testing-library/react-native'
import { startPhone } from '../../../testing/phone'
import { FlexTessik } from '../../content_engine'
import type { ComponentData } from '../../core/api'
import { HomeService } from './HomeService'

const configs = { brand: 'pilo' as const }
const product = { type: 'zemba-product', productId: '1291000' }
const picture = (title: string, linkUrl = `hotsite/${title}`) => ({
  type: 'zemba-image',
  title,
  alternateText: title,
  small: `http://pictures/${title}`,
  linkUrl,
})
const tile = { linkName: 'Sofás', linkUrl: 'categoria/sofas' }
const text = {
  blocks: [
    {
      text: 'Veja',
      type: 'unstyled',
      entityRanges: [{ offset: 0, length: 4, key: 0 }],
      inlineStyleRanges: [],
    },
  ],
  entityMap: { 0: { type: 'LINK', mutability: 'MUTABLE', data: { url: 'hotsite/texto' } } },
}
/** Draws what editors publish as the home does. */
async function home(...components: ComponentData[]) {
  const phone = startPhone()
  const publications = components.map((component, index) => ({
    position: `contentmiddle${index}`,
    component,
  }))
  const data = await HomeService.updateHotsiteArray(configs, publications)
  phone.draw(<FlexTessik data={data} configs={configs} />)
  return phone
}
/** By what a screen reader says, or by its text. */
const find = (name: string | RegExp) =>
  waitFor(() => screen.queryAllByLabelText(name)[0] ?? screen.getAllByText(name)[0]!)

const cases: [type: string, component: object, name: string | RegExp, link: string][] = [
  ['zemba-slideshow', { children: [picture('a')] }, 'a', 'navigation/hotsite/a'],
  ['zemba-slideshow', { children: [product] }, /^Smartphone/, 'produto/1291000'],
  [
    'zemba-slideshow',
    { children: [{ type: 'banner-card', mainTitle: 'TVs', url: 'tvs' }] },
    'TVs',
    'navigation/tvs',
  ],
  ['zemba-image-carousel', { children: [picture('a')] }, 'a', 'navigation/hotsite/a'],
  ['zemba-banner', { children: [picture('a')] }, 'a', 'navigation/hotsite/a'],
  ['zemba-carousel', { children: [product] }, /^Smartphone/, 'produto/1291000'],
  ['zemba-grid', { xs: 2, children: [picture('a')] }, 'a', 'navigation/hotsite/a'],
  ['zemba-select-showcase', { children: [{ children: [tile] }] }, 'Sofás', 'navigation/categoria/sofas'],
  [
    'zemba-navigation-tabs',
    { children: [{ children: [{ type: 'zemba-navigation-tabs-list', children: [picture('a')] }] }] },
    'a',
    'navigation/hotsite/a',
  ],
  ['zemba-vitrine', { content: 'tv', limit: 1 }, /^Projetor/, 'product/'],
  ['zemba-product-grid', { children: [product] }, /^Smartphone/, 'produto/1291000'],
  ['product-showcase', { productId: '1291000', tagText: 'novo' }, 'NOVO', 'produto/1291000'],
  ['zemba-video', { children: [picture('a')] }, 'a', 'navigation/hotsite/a'],
  ['image-card', { footerLinkUrl: 'pilo://cart', footerTitle: 'a' }, 'a', 'cart'],
  ['zemba-rich-text', { contentJson: JSON.stringify(text) }, 'Veja', 'navigation/hotsite/texto'],
  [
    'top-10-products',
    { children: [{ productName: 'TV', productUrl: 'https://site/produto/7/tv' }] },
    'ver produto',
    'produto/7',
  ],
]

test.each(cases)('a double tap on a %s opens once: %j', async (type, component, name, link) => {
  const { shell } = await home({ type, ...component })
  const pressed = await find(name)
  fireEvent.press(pressed)
  fireEvent.press(pressed)
  await waitFor(() => expect(shell.links).toEqual([expect.stringContaining(`pilo://${link}`)]))
})

test('two blocks don’t wait for each other', async () => {
  const banner = (title: string) => ({ type: 'zemba-banner', children: [picture(title)] })
  const { shell } = await home(banner('a'), banner('b'))
  for (const pressed of [await find('a'), await find('b')]) fireEvent.press(pressed)
  await waitFor(() =>
    expect(shell.links).toEqual(['pilo://navigation/hotsite/a', 'pilo://navigation/hotsite/b']),
  )
})
