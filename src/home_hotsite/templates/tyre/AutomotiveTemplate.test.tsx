/*
 * These tests check that the tyre page asks for each of its slots separately, and how a slot's
 * address and content are worked out.
 */
import { screen } from '@testing-library/react-native'
import { startPhone } from '../../../../testing/phone'
import { slotAddress } from './slotAddress'
import { slotContent } from './slotContent'

test('each slot of the page stands by itself', async () => {
  const { breakBackEnd, open, requests } = startPhone()
  // One slot gets an answer that is no publication; the finder must still be drawn.
  await breakBackEnd({ match: '/contenttop1/', body: '<html>' })
  open('Hotsite', { slugURL: '/categoria/automotivo/pneus' })
  expect(await screen.findByText('Aro 14')).toBeOnTheScreen()
  const slots = (await requests()).filter(({ path }) =>
    path.endsWith('/ovrana/subdepartment/automotivo/pneus'),
  )
  // Three parts of the page with three places each; the broken slot is counted too, as it was also
  // requested.
  expect(slots).toHaveLength(9)
})

test.each([
  ['without the page’s query', { pageSlug: '/pneus?a=1' }, 'https://slots/top/pneus'],
  ['with a query of its own', { pageSlug: '/pneus?a=1', query: 'b=2' }, 'https://slots/top/pneus?b=2'],
  ['without a page', {}, undefined],
  ['without a base', { url: undefined, pageSlug: '/pneus' }, undefined],
])('the address of a slot %s', (_case, slot, address) => {
  // The row is spread last, so its undefined url replaces the base given here.
  expect(slotAddress({ url: 'https://slots', position: 'top', ...slot })).toBe(address)
})

// Types are compared in lower case, so capitals don't matter. An unknown type or no publication
// gives an empty list and no error.
test.each([
  ['a banner in capitals', { type: 'ZEMBA-Banner', children: [{ linkUrl: 'a' }] }, ['banner']],
  ['a navigation', { type: 'zemba-navigation', children: [] }, ['zemba-navigation']],
  ['another type', { type: 'quiz' }, []],
  ['nothing', undefined, []],
])('draws %s', (_case, component, types) => {
  expect(slotContent({ component }).map(({ type }) => type)).toEqual(types)
})
