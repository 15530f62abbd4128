/*
 * Draws a row and a column and compares the margins that reach each cell's view, which shows that
 * `Flexbox` tells its cells their place and `Cell` turns it into gaps.
 */
import { screen } from '@testing-library/react-native'
import { startPhone } from '../../../testing/phone'
import { Cell } from './Cell'
import { Flexbox } from './Flexbox'

/**
 * Styles arrive as nested arrays with some entries `false`; they are flattened and merged so that
 * later ones win, as React Native does, and spreading `false` adds nothing.
 */
const marginsOf = (...cells: string[]) =>
  cells.map((cell) => {
    const { marginRight, marginBottom } = screen.getByTestId(cell).props.style.flat(9).reduce(merge, {})
    return { marginRight, marginBottom }
  })
const merge = (all: object, one: object) => ({ ...all, ...one })

// The `null` between the cells must not count as a cell, or "b" would not be the last.
test('a row keeps a gap between its cells, a column one below each', () => {
  startPhone().draw(
    <>
      <Flexbox variant="vertical">
        <Cell testID="a" />
        {null}
        <Cell testID="b" />
      </Flexbox>
      <Flexbox>
        <Cell testID="c" />
        <Cell testID="d" auto />
      </Flexbox>
    </>,
  )
  // "d" is `auto` and gets no margin; `toEqual` takes its undefined values as absent.
  expect(marginsOf('a', 'b', 'c', 'd')).toEqual([
    { marginRight: 15 },
    { marginRight: 0 },
    { marginBottom: 15 },
    {},
  ])
})
