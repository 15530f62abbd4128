/*
 * Checks the blocks of a product's page through drawPublished, the width of grid cells through
 * columnsOf, and rich text through DraftView. The first part draws published components and
 * compares the visible texts in their order. The rich text part turns the drawn tree back into
 * strings with marks for bold and italic, so that one line of expected text covers both wording
 * and style.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native'
import { StyleSheet } from 'react-native'
import { startPhone } from '../../../testing/phone'
import type { ComponentData } from '../../core/api'
import { drawPublished } from '../../content_engine'
import { DraftView } from '../text/rich_text/DraftView'
import { columnsOf } from './columnsOf'

/**
 * Shared by the whole file and not emptied between tests, so another test that presses something
 * would find the earlier entries in it.
 */
const pressed: unknown[] = []
function draw(component: ComponentData) {
  const phone = startPhone()
  phone.draw(
    <>
      {drawPublished(component, {
        place: 'product',
        publication: { position: 'modal-ivu' },
        // Takes the target from either field, since the two kinds of picture name it differently.
        press: ({ linkUrl, url }) => pressed.push(linkUrl ?? url),
        screenName: 'product',
      })}
    </>,
  )
  return phone
}
const title = (contentTitle: string) => ({ type: 'zemba-title', contentTitle })
/**
 * Gives the children of the text elements in drawing order, so a repeated title counts as often as
 * it is drawn.
 */
const shown = () => screen.queryAllByText(/./).map(({ props }) => props.children as unknown)

test.each([
  [
    'what it holds, however deep',
    { type: 'zemba-content', children: [{ type: 'col', children: [title('A')] }] },
    ['A'],
  ],
  ['no type by another case', { type: 'Zemba-Title', contentTitle: 'A' }, []],
  [
    'no type of other pages, and its neighbours all the same',
    { type: 'zemba-content', children: [{ type: 'zemba-faq', faqTitle: 'P' }, title('A')] },
    ['A'],
  ],
  [
    'a banner’s title under each of its blocks',
    { type: 'zemba-banner', title: 'T', titlePosition: 'Footer', children: [title('A'), title('B')] },
    ['A', 'T', 'B', 'T'],
  ],
  ['an author without words or picture not at all', { type: 'zemba-media-banner', contentTitle: 'A' }, []],
])('a product’s page shows %s', (_case, component, expected) => {
  draw(component)
  expect(shown()).toEqual(expected)
})

test('a picture that leads on can be pressed', () => {
  draw({
    type: 'zemba-content',
    children: [
      { type: 'zemba-image', small: 'a.png', linkUrl: '/a', title: 'Um' },
      { type: 'imagem', image: 'b.png', url: '/b', title: 'Dois' },
      { type: 'imagem', image: 'c.png', title: 'Três' },
    ],
  })
  // The third picture has no address and so isn't a link, which leaves two to press.
  for (const link of screen.getAllByRole('link')) fireEvent.press(link)
  expect(pressed).toEqual(['/a', '/b'])
})

// For xs the cells are 12 / xs rounded down: 3 gives 4, and 5 gives 2. Dividing by 0 gives
// Infinity, and "muitas" gives NaN; both fall back to the full 12.
test.each([
  [{ size: 'Médio' }, 6],
  [{ xs: 'Padrão', size: 'Gigante' }, 12],
  [{ xs: '3' }, 4],
  [{ xs: '5' }, 2],
  [{ xs: '0' }, 12],
  [{ xs: 'muitas' }, 12],
])('a grid with %j has cells of %d twelfths', (grid, columns) => {
  expect(columnsOf(grid)).toBe(columns)
})

type Range = { offset: number; length: number; style?: string; key?: number }
/**
 * Builds one block in the shape that DraftView reads. Offsets and lengths count characters of the
 * text: bold(0, 3) in "Olá mundo" covers "Olá".
 */
const block = (
  text: string,
  type = 'unstyled',
  inlineStyleRanges: Range[] = [],
  entityRanges: Range[] = [],
) => ({ text, type, inlineStyleRanges, entityRanges })
const bold = (offset: number, length: number) => ({ offset, length, style: 'BOLD' })
const italic = (offset: number, length: number) => ({ offset, length, style: 'ITALIC' })
/**
 * Has both url and href with different addresses, so the test of the pressed link can tell that
 * url is the one followed.
 */
const entityMap = { 0: { type: 'LINK', data: { url: 'https://a.example', href: 'https://b.example' } } }

/** The drawn texts, the bold between asterisks and the italic between underscores. */
function read(content: unknown) {
  const phone = startPhone()
  phone.draw(<DraftView content={content} />)
  // Walks the drawn tree from the outside in and puts a mark on both sides of a styled text. Bold
  // is asked first, so a text with both styles shows asterisks alone.
  const textOf = (node: unknown): string => {
    if (typeof node === 'string') return node
    if (!node) return ''
    if (Array.isArray(node)) return node.map(textOf).join('')
    const { props, children } = node as { props: { style?: object }; children: unknown }
    const { fontWeight, fontStyle } = StyleSheet.flatten(props.style) as {
      fontWeight?: string
      fontStyle?: string
    }
    const mark = fontWeight === 'bold' ? '*' : fontStyle === 'italic' ? '_' : ''
    return mark + textOf(children) + mark
  }
  // The drawn result may be null, one node or a list of them. Wrapping and flattening makes a list
  // of all three, and the filter drops the null, so an empty drawing reads as [].
  return [screen.toJSON()].flat().filter(Boolean).map(textOf)
}

// Where ranges touch or overlap, the earlier one holds. The italic that starts at 3, where the
// bold ends, is not applied, and the bold from 0 to 5 keeps the "m" that the link also covers.
test.each([
  ['a range beside another', block('Olá mundo', 'unstyled', [bold(0, 3), italic(4, 5)]), '*Olá* _mundo_'],
  [
    'a range that starts where one ends',
    block('Olá mundo', 'unstyled', [bold(0, 3), italic(3, 6)]),
    '*Olá* mundo',
  ],
  [
    'a link under bold text',
    block('Olá mundo', 'unstyled', [bold(0, 5)], [{ offset: 4, length: 5, key: 0 }]),
    '*Olá m*undo',
  ],
  ['braces', block('de {0} a {1}'), 'de {0} a {1}'],
])('rich text with %s', (_case, written, expected) => {
  expect(read({ blocks: [written], entityMap })).toEqual([expected])
})

test('lists count on past an empty item, and begin anew after another block', () => {
  const item = (text: string) => block(text, 'ordered-list-item')
  // The empty item is neither drawn nor counted, so "b" is number 2. The empty plain block draws
  // nothing either, yet it ends the list, and "c" starts again at 1.
  const blocks = [item('a'), item(''), item('b'), block(''), item('c'), block('d', 'unordered-list-item')]
  // Passed as JSON text here, while the other tests of drawn text pass an object.
  expect(read(JSON.stringify({ blocks, entityMap }))).toEqual(['1.a', '2.b', '1.c', 'd'])
})

test('a link in rich text opens its address', async () => {
  const phone = startPhone()
  // "regras" starts at offset 8 and is 6 long; key 0 points to the link in entityMap.
  const linked = block('Veja as regras', 'unstyled', [], [{ offset: 8, length: 6, key: 0 }])
  phone.draw(<DraftView content={{ blocks: [linked], entityMap }} />)
  fireEvent.press(screen.getByText('regras'))
  await waitFor(() => expect(phone.shell.links.join()).toContain('a.example'))
})

// One bad part is enough to drop the whole document: in the third case block "a" is sound, but key
// 7 has no entry in entityMap, and "a" isn't drawn either.
test.each([
  ['no text of its own', '{'],
  ['no entities', { blocks: [block('a')] }],
  [
    'a link to nowhere',
    { blocks: [block('a'), block('b', 'unstyled', [], [{ offset: 0, length: 1, key: 7 }])], entityMap },
  ],
  ['a block without formats', { blocks: [{ text: 'a', type: 'unstyled' }], entityMap }],
])('a document with %s draws nothing', (_case, content) => {
  // Keeps the expected warning out of the test's output and records it for the check below.
  const warn = jest.spyOn(console, 'warn').mockImplementation()
  expect(read(content)).toEqual([])
  expect(warn).toHaveBeenCalledWith('Draft parse has failed.', expect.any(String))
  warn.mockRestore()
})
