import { waitFor } from '@testing-library/react-native'
import { openProductStore } from '../../../testing/productPage'
import { startPhone } from '../../../testing/phone'
import { savePostalCode } from '../place/postalCode'
import { fetchCoordinates } from './fetchCoordinates'
import { fetchStores } from './fetchStores'

/** A page whose back ends know two places, each with a store. */
async function openPage() {
  const phone = startPhone()
  const page = openProductStore({ id: '1' })
  await phone.breakBackEnd({ match: 'cep/01310100', body: { latitude: 1, longitude: 1 } })
  await phone.breakBackEnd({ match: 'cep/05422001', body: { latitude: 2, longitude: 2 } })
  await phone.breakBackEnd({ match: 'latitude=1', body: { stores: [{ id: 'far' }] } })
  await phone.breakBackEnd({ match: 'latitude=2', body: { stores: [{ id: 'near' }] } })
  const found = () => page.getState().entities.store['11#store']?.result?.map(({ id }) => id)
  async function search(isForced = false) {
    await page.dispatch(fetchCoordinates('11'))
    await page.dispatch(fetchStores('11', 'store', isForced))
    return found()
  }
  return { ...phone, found, search, choose: (cep: string) => page.dispatch(savePostalCode(cep)) }
}

test('a dialog and the page behind it share one request for the stores near a new postal code', async () => {
  const { choose, requests, search } = await openPage()
  await choose('01310100')
  expect(await search()).toEqual(['far'])
  await choose('05422001')
  expect(await Promise.all([search(), search(true)])).toEqual([['near'], ['near']])
  expect(await requests()).toHaveLength(4)
})

test('a search that a newer postal code has replaced leaves it no stores of the former place', async () => {
  const { choose, holdBackEnd, search } = await openPage()
  await choose('01310100')
  await search()
  const answers = ['20040002', '05422001'].map((cep) => holdBackEnd(`cep/${cep}`))
  await choose('20040002')
  const former = search()
  await choose('05422001')
  const latest = search()
  answers[0]!()
  await former
  answers[1]!()
  expect(await latest).toEqual(['near'])
})

test('going back to the former postal code brings back its stores, even if the other ones are found late', async () => {
  const { choose, found, holdBackEnd, requests, search } = await openPage()
  await choose('01310100')
  await search()
  const answer = holdBackEnd('latitude=2')
  await choose('05422001')
  const other = search()
  await waitFor(async () => expect(await requests()).toHaveLength(4))
  await choose('01310100')
  await search()
  answer()
  await other
  expect(found()).toEqual(['far'])
})
