/*
 * Draws the grid's parts on the test phone and checks the styles that reach the native view, or
 * the texts and their order. The cases for `Col` and `Grid` give their element the test id `cell`,
 * which the helper of that name looks up.
 */
import { screen } from '@testing-library/react-native'
import { startPhone } from '../../../testing/phone'
import { Text } from '../primitives/Text'
import { Col } from './Col'
import { Collection } from './Collection'
import { Grid } from './Grid'

const draw = startPhone().draw
/**
 * Queries can pass over elements with `display: 'none'`, and the hidden cell has just that style,
 * so hidden ones are asked for too.
 */
const cell = () => screen.getByTestId('cell', { includeHiddenElements: true })

// Six of twelve columns make 6 / 12 * 100 = 50 percent, set both as width and as basis, since the
// basis of 100% would otherwise decide the size in a row.
test.each([
  ['half the row', { xxs: 6 }, { width: '50%', flexBasis: '50%' }],
  ['the whole row by default, centred', {}, { flexBasis: '100%', justifyContent: 'center' }],
  ['its place by breakpoint', { verticalAlign: { xxs: 'flex-start' } }, { justifyContent: 'flex-start' }],
  ['a row of its own', { inline: { xxs: true } }, { flexDirection: 'row' }],
  ['no room when hidden', { hidden: true }, { display: 'none' }],
  ['its spacing', { spacing: 'sm', spacingTop: 'none' }, { padding: 15, paddingTop: 0 }],
] as const)('a cell takes %s', (_case, props, style) => {
  draw(<Col testID="cell" {...props} />)
  expect(cell()).toHaveStyle(style)
})

test('a cell hidden on mobile is not there; one hidden on the desktop is', () => {
  draw(
    <>
      <Col hidden="mobile" testID="mobile" />
      <Col hidden="desktop" testID="cell" />
    </>,
  )
  // `Col` returns null for 'mobile', so there is no element at all, unlike `hidden: true`, which
  // keeps the element and only takes its room.
  expect(screen.queryByTestId('mobile')).toBeNull()
  expect(cell()).not.toHaveStyle({ display: 'none' })
})

test.each([
  ['wraps in a row', {}, { flexDirection: 'row', flexWrap: 'wrap' }],
  ['stacks inline', { inline: true }, { flexDirection: 'column' }],
  ['stops at the widest page', { maxWidth: true }, { maxWidth: 1280, marginHorizontal: 'auto' }],
  ['stops at a width', { maxWidth: 600 }, { maxWidth: 600 }],
] as const)('a grid %s', (_case, props, style) => {
  draw(<Grid testID="cell" {...props} />)
  expect(cell()).toHaveStyle(style)
})

// The null between the two texts must not use up a number: 'Retire' is the third child but gets
// '2.'.
test('a collection numbers the children that are there', () => {
  draw(
    <Collection listIndicator ordered>
      <Text>Escolha</Text>
      {null}
      <Text>Retire</Text>
    </Collection>,
  )
  // The pattern matches any text with at least one character, in the order of the tree, so this
  // checks that each number stands right before its own item.
  expect(screen.getAllByText(/./).map((text) => text.props.children as string)).toEqual([
    '1.',
    'Escolha',
    '2.',
    'Retire',
  ])
})
