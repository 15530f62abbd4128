/*
 * Exercises the layout grid from its pure helpers up to the drawn screen. The first tests check
 * how published options become a model and how a cell's box is computed; the later ones draw whole
 * grids, card lists and picture grids on a simulated phone. Presses are followed either through a
 * mock handler or through the links and calls that the phone's shell records.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native'
import { StyleSheet, Text, type ViewStyle } from 'react-native'
import { startPhone } from '../../../testing/phone'
import type { PublishedItem } from '../../content_engine'
import { HotsiteService } from '../../listing'
import { ExpandableCardContainer } from './ExpandableCardContainer'
import { gridCellStyle } from './grid/gridCellStyle'
import { toZembaGridModel } from './grid/toZembaGridModel'
import { ZembaGrid } from './grid/ZembaGrid'
import { Grid } from './Grid'

/**
 * The title doubles as id, as part of both addresses and as the label by which the tests find the
 * picture. Fields in more are spread last, so they replace the defaults, even with undefined.
 */
const picture = (title: string, more = {}): PublishedItem => ({
  _id: title,
  type: 'zemba-image',
  title,
  small: `http://pictures/${title}`,
  linkUrl: `categoria/${title}`,
  ...more,
})
/**
 * Two columns unless more says otherwise.
 */
const grid = (children: PublishedItem[], more = {}) => ({ type: 'zemba-grid', xs: 2, children, ...more })
/**
 * The style may be a nested list, so it is flattened before the width is read; an element without
 * a style gives undefined.
 */
const widthOf = (title: string) =>
  (StyleSheet.flatten(screen.getByLabelText(title).props.style as ViewStyle) ?? {}).width

// Only "Padrão" looks the size up, with 1 for a name that has no preset. Any other xs passes
// through untouched, so the text "2" stays a text and a missing xs stays undefined.
test.each([
  [{ xs: 'Padrão', numberOfColumns: 'Pequeno' }, 4],
  [{ xs: 'Padrão', numberOfColumns: 'Médio' }, 3],
  [{ xs: 'Padrão', numberOfColumns: 'Outro' }, 1],
  [{ xs: '2', numberOfColumns: 'Médio' }, '2'],
  [{}, undefined],
])('%j makes %p columns', (component, columns) =>
  expect(toZembaGridModel(component)?.content?.numberOfColumns).toBe(columns),
)

test('reads its spaces from a list or a text of options', () => {
  // The inner vertical space is on here although no option names it: it is the one space that an
  // option switches off.
  const inner = { innerHorizMargin: true, outerVertMargin: false, innerVertMargin: true }
  expect(toZembaGridModel({ options: ['Espaçamento Interno'] })?.content).toMatchObject(inner)
  // In a text the options are found as substrings. "Sem Espaçamento Vertical Interno" does not
  // contain "Espaçamento Interno", so the inner horizontal space stays off.
  expect(
    toZembaGridModel({ options: 'Espaçamento Externo, Sem Espaçamento Vertical Interno' })?.content,
  ).toMatchObject({ innerHorizMargin: false, outerVertMargin: true, innerVertMargin: false })
})

// With two columns each cell gives up half of the one gap: 180 - 12 / 2 = 174, and 174 + 12 + 174
// fills the 360 points of both columns. A single column loses a gap on either side, 180 - 24 =
// 156. Above four columns the width stays 180 and the base margins are kept, even for the first
// cell.
test.each([
  ['the first of two', 2, 0, { width: 174, marginLeft: 0, marginTop: 0 }],
  ['the last of two, in a later row', 2, 3, { width: 174, marginLeft: 12, marginTop: 12 }],
  ['a single column', 1, 1, { width: 156, marginLeft: 12, marginRight: 12, marginTop: 12 }],
  ['one of many', 5, 0, { width: 180, marginLeft: 12, marginTop: 12 }],
])('places %s', (_case, columns, index, style) =>
  expect(gridCellStyle(180, columns, { marginLeft: 12, marginTop: 12 }, index)).toEqual(style),
)

// The one-point overlap comes from negative margins, on the left and top for Android and on the
// right and bottom for iOS.
test.each([
  ['android', { marginLeft: -1, marginTop: -1 }],
  ['ios', { marginRight: -1, marginBottom: -1 }],
])('on %s the borders of a navigation lie on one another', (system, overlap) => {
  // The system's name is replaced before drawing, since the margins depend on it, and put back by
  // restoreAllMocks at the end.
  jest.replaceProperty(jest.requireActual<{ osName: string }>('../../platform/os'), 'osName', system)
  const links = ['a', 'b', 'c', 'd', 'e'].map((title) => picture(title))
  startPhone().draw(<ZembaGrid data={HotsiteService.setupZembaNavigation({ children: links })} />)
  const styles: unknown[] = []
  // The margins sit on some view around the picture, not on the labelled element, so the styles of
  // all its ancestors are gathered and one of them must match.
  for (let view = screen.getByLabelText('e').parent; view; view = view.parent)
    styles.push(StyleSheet.flatten((view.props as { style?: ViewStyle }).style))
  expect(styles).toContainEqual(expect.objectContaining(overlap))
  jest.restoreAllMocks()
})

test('opens a product page or a link after naming the campaign, and one at a time', async () => {
  const phone = startPhone()
  // The link has the form of a product page, so the id 1292000 is taken from it and the app's own
  // product address is opened instead of the web one.
  const tv = picture('tv', { linkUrl: 'https://www.pilo.example/produto/1292000/tv', crmkey: 'natal' })
  phone.draw(<ZembaGrid componentData={grid([tv, picture('sofa')])} />)
  fireEvent.press(screen.getByLabelText('tv'))
  fireEvent.press(screen.getByLabelText('sofa'))
  // Both pictures were pressed in a row, yet only the first link may be recorded: the second press
  // is ignored while the first is being handled.
  await waitFor(() => expect(phone.shell.links).toEqual(['pilo://produto/1292000']))
  expect(phone.shell.calls).toContainEqual({
    module: 'ShellEventManager',
    operation: 'setExternalParameters',
    args: [{ chave: 'natal' }, true],
  })
})

test('holds blocks of every kind, and a grid within its cell', async () => {
  const phone = startPhone()
  const press = jest.fn()
  phone.draw(
    <ZembaGrid
      onPress={press}
      configs={{ brand: 'pilo' }}
      componentData={grid([
        { type: 'zemba-banner', title: 'Sala', titlePosition: 'Top', children: [picture('sofa')] },
        { type: 'zemba-content', children: [picture('tv'), picture('som')] },
        { type: 'zemba-product', productId: '1291000' },
        grid([picture('a'), picture('b')], { _id: 'inner' }),
        { type: 'zemba-text', textContent: 'Frete grátis' },
        { type: 'zemba-faq', faqTitle: 'Posso trocar?', faqText: 'Sim' },
        { type: 'zemba-navigation', children: [picture('c')] },
        { type: 'zemba-image' },
        { type: 'zemba-banner' },
        { type: 'sem-bloco' },
      ])}
    />,
  )
  for (const text of ['Sala', 'Frete grátis', 'Posso trocar?']) {
    expect(screen.getByText(text)).toBeOnTheScreen()
  }
  // Both grids have two columns, so a picture of the inner one is half as wide as the picture that
  // fills an outer cell.
  expect(widthOf('a')).toBe((widthOf('sofa') as number) / 2)
  fireEvent.press(screen.getByLabelText('c'))
  expect(press).toHaveBeenLastCalledWith(expect.objectContaining({ linkUrl: 'categoria/c' }))
  // The product is loaded after the first drawing, so its name has to be awaited.
  fireEvent.press(await screen.findByText(/^Smartphone/))
  // The published block has no linkUrl, so the address comes from the brand and the product's id.
  expect(press).toHaveBeenLastCalledWith(
    expect.objectContaining({ productId: '1291000', linkUrl: 'pilo://product/1291000' }),
  )
})

test('draws nothing without columns or cells', () => {
  const phone = startPhone()
  // The undefined xs overrides the helper's 2, which leaves the grid without a number of columns.
  phone.draw(<ZembaGrid componentData={grid([picture('tv')], { xs: undefined })} />)
  expect(screen.toJSON()).toBeNull()
  phone.draw(<ZembaGrid componentData={grid([])} />)
  expect(screen.toJSON()).toBeNull()
})

test('the grid of pictures hands on what is pressed and leads somewhere', () => {
  const press = jest.fn()
  // One item with picture and link, one without a link, and one without a picture.
  const items = [picture('tv'), picture('sofa', { linkUrl: undefined }), { _id: 'sem imagem' }]
  startPhone().draw(<Grid title="Ofertas" items={items} numberOfColumns={3} onPress={press} />)
  expect(screen.getByText('Ofertas')).toBeOnTheScreen()
  expect(screen.getByLabelText('sofa')).toBeOnTheScreen()
  // getByRole throws unless exactly one element matches, which also proves that the picture
  // without a link is no button.
  fireEvent.press(screen.getByRole('button'))
  expect(press.mock.calls).toEqual([[items[0]]])
})

test('a list of cards unfolds their texts and folds them again', async () => {
  const card = (componentTitle: string, componentText?: string, type = 'zemba-collapse-item') => ({
    type,
    componentTitle,
    componentText,
  })
  // Only the first card can show: the second has no text to unfold, and the third spells its type
  // with capitals.
  const children = [
    card('Posso trocar?', 'Em até 30 dias.'),
    card('Sem resposta'),
    card('Outra coisa', 'Outro texto', 'Zemba-Collapse-Item'),
  ]
  startPhone().draw(
    <>
      <ExpandableCardContainer componentData={{ componentTitle: 'Trocas', children }} />
      <Text>fim</Text>
    </>,
  )
  expect(screen.getByText('Trocas')).toBeOnTheScreen()
  expect(screen.queryByText(/Sem resposta|Outra coisa/)).toBeNull()
  fireEvent.press(screen.getByText('Posso trocar?'))
  expect(await screen.findByText('Em até 30 dias.')).toBeOnTheScreen()
  fireEvent.press(screen.getByText('Posso trocar?'))
  // Folding takes a moment, so the text's removal is awaited.
  await waitFor(() => expect(screen.queryAllByText('Em até 30 dias.').length).toBe(0))
})
