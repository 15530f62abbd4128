/*
 * Checks how `Tabs` counts its pages and which calls a press makes. Both tests draw the same two
 * tabs behind an empty child, and the callbacks write to one shared list, so the order of calls
 * can be compared as well.
 */
import { fireEvent, screen } from '@testing-library/react-native'
import { startPhone } from '../../../testing/phone'
import { Text } from '../primitives/Text'
import { Tab } from './Tab'
import { Tabs, type TabsProps } from './Tabs'

/**
 * Nothing empties this list between tests. The exact comparison below needs its test to run before
 * any other press.
 */
const told: string[] = []
/**
 * The null child takes position 0, which makes "Ficha" page 1 and "Notas" page 2.
 */
const product = (props: TabsProps) => (
  <Tabs onTabChange={(page) => told.push(`page ${page}`)} {...props}>
    {null}
    <Tab heading="Ficha" onPress={() => told.push('ficha')}>
      <Text>12 kg</Text>
    </Tab>
    <Tab heading={<Text>Notas</Text>}>
      <Text>Muito bom</Text>
    </Tab>
  </Tabs>
)
const opened = () => ['12 kg', 'Muito bom'].filter((text) => screen.queryByText(text))

test('counts a tab that is left out, and reports every press on a heading', () => {
  startPhone().draw(product({ initialPage: 1 }))
  expect(screen.getAllByRole('tab')).toHaveLength(2)
  expect(opened()).toEqual(['12 kg'])
  fireEvent.press(screen.getByText('Ficha'))
  fireEvent.press(screen.getByText('Notas'))
  expect(opened()).toEqual(['Muito bom'])
  expect(screen.getByRole('tab', { selected: true })).toHaveTextContent('Notas')
  // "Ficha" was open already, yet its press is reported. The tab's own `onPress` comes before
  // `onTabChange`; "Notas" has none, so only its page is added.
  expect(told).toEqual(['ficha', 'page 1', 'page 2'])
})

test('opens nothing until a heading is pressed when the first page is not there', () => {
  startPhone({ brand: 'ovra' }).draw(product({ initialPage: 7 }))
  expect(opened()).toEqual([])
  // Headings follow the brand's letter case: "Ficha" is shown as "ficha" here.
  fireEvent.press(screen.getByText('ficha'))
  expect(opened()).toEqual(['12 kg'])
})
