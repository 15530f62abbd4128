/*
 * Draws the same table in both variants, two rows with an absent one between them, and compares
 * the texts and the row views that reach the screen.
 */
import { screen } from '@testing-library/react-native'
import { startPhone } from '../../../testing/phone'
import { Text } from '../primitives/Text'
import { View } from '../primitives/View'
import { Table } from './Table'

// The striped table draws each row element whole, so both testIDs are found. The default one takes
// only what the rows contain and drops the row views themselves, so none is found.
test.each([
  ['striped', ['row', 'row']],
  ['default', []],
])('a %s table leaves empty rows out and shows each row’s content', (variant, rows) => {
  startPhone().draw(
    <Table variant={variant}>
      <View testID="row">
        <Text>Peso</Text>
        <Text>12 kg</Text>
      </View>
      {false}
      <View testID="row">
        <Text>Voltagem</Text>
      </View>
    </Table>,
  )
  expect(screen.getAllByText(/./).map((text) => text.props.children as string)).toEqual([
    'Peso',
    '12 kg',
    'Voltagem',
  ])
  expect(screen.queryAllByTestId('row').map((row) => row.props.testID as string)).toEqual(rows)
})
