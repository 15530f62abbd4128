/*
 * Checks how `LongList` contains rows that throw: one broken row is confined to its own place, but
 * when all have broken the list itself throws and the boundary around it takes over. `Products`
 * supplies that outer boundary, with a fallback whose text the tests can look for.
 */
import { screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { startPhone } from '../../../testing/phone'
import { BlockBoundary } from '../../core/failures'
import { LongList } from './LongList'

/**
 * The object form is the broken case: the cast in `Products` lets it through, and React throws
 * when asked to render an object as text.
 */
type Product = { name: string | { text: string } }

const drawRetry = () => <Text>tentar novamente</Text>

const Products = ({ products }: { products: Product[] }) => (
  <BlockBoundary name="page" fallback={drawRetry}>
    <LongList data={products} renderItem={({ item }) => <Text>{item.name as string}</Text>} />
  </BlockBoundary>
)
const spoiled = () => ({ name: { text: 'TV' } })

// React reports caught render errors on the console, which would clutter the output of tests that
// cause them on purpose.
beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation())
beforeEach(() => void jest.spyOn(console, 'error').mockImplementation())
afterEach(() => jest.restoreAllMocks())

test('a row that breaks leaves its place empty, until it has other data', () => {
  const { draw } = startPhone()
  const { rerender } = draw(<Products products={[{ name: 'Sofá' }, spoiled(), { name: 'Mesa' }]} />)
  expect([screen.queryByText('Sofá'), screen.queryByText('Mesa')]).not.toContain(null)
  // The middle place gets a new item, and the row's boundary, which is given the item as `of`, has
  // to try again.
  rerender(<Products products={[{ name: 'Sofá' }, { name: 'TV' }, { name: 'Mesa' }]} />)
  expect(screen.getByText('TV')).toBeTruthy()
})

test('where every row breaks, the page offers its retry', () => {
  // Both items end up in the list's set of broken rows, which makes it rethrow the failure to the
  // "page" boundary.
  startPhone().draw(<Products products={[spoiled(), spoiled()]} />)
  expect(screen.getByText('tentar novamente')).toBeTruthy()
})
