/*
 * Lays out product names in columns of several widths, to show how the grid wraps, shares out
 * space and limits its own width.
 */
import { Col, Grid, Text } from '../../../src/design_kit'
import type { Specimens } from '../specimen'

const cells = ['Geladeira', 'Fogão', 'Micro-ondas', 'Lava-louças', 'Cafeteira']
/**
 * Takes the width first and returns the callback for map; without a width, xxs stays undefined.
 */
const cell = (xxs?: number) => (name: string) => (
  <Col key={name} xxs={xxs} spacing="xxs" style={{ borderWidth: 1, borderColor: '#ddd' }}>
    <Text textAlign="center">{name}</Text>
  </Col>
)

/**
 * Four cells of width 6 fill two rows of halves, while five of width 4 leave the second row of
 * thirds one short.
 */
export const specimens: Specimens = {
  'halves, then thirds': (
    <>
      <Grid spacingBottom="xs">{cells.slice(0, 4).map(cell(6))}</Grid>
      <Grid>{cells.map(cell(4))}</Grid>
    </>
  ),
  'without widths': <Grid>{cells.slice(0, 3).map(cell())}</Grid>,
  'spread apart, at most 240 wide, white': (
    <Grid distribution="space-between" maxWidth={240} background>
      {cells.slice(0, 2).map(cell(5))}
    </Grid>
  ),
}
