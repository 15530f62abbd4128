/*
 * Shows how a column places its content: across three columns of a grid, then in a row of its own.
 */
import { Col, Grid, Text } from '../../../src/design_kit'
import type { Specimens } from '../specimen'

/**
 * The border and the minimum height make the alignment visible, since the texts are lower than 60.
 */
const frame = { borderWidth: 1, borderColor: '#ddd', minHeight: 60 }

export const specimens: Specimens = {
  'content centred, at the start, at the end': (
    <Grid>
      <Col xxs={4} style={frame}>
        <Text>centro</Text>
      </Col>
      <Col xxs={4} verticalAlign={{ xxs: 'flex-start' }} style={frame}>
        <Text>início</Text>
      </Col>
      <Col xxs={4} verticalAlign="flex-end" alignItems="flex-end" style={frame}>
        <Text>fim</Text>
      </Col>
    </Grid>
  ),
  'in a row': (
    <Col inline spacing="xs" style={frame} verticalAlign="space-between" alignItems="center">
      <Text>Subtotal</Text>
      <Text strong>R$ 1.299,90</Text>
    </Col>
  ),
}
