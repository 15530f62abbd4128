import { openProductStore } from '../../../testing/productPage'
import { startPhone } from '../../../testing/phone'
import { savePostalCode } from '../place/postalCode'
import { fetchCoordinates } from './fetchCoordinates'
import { fetchStores } from './fetchStores'

test('a dialog and the page behind it share one request for the stores near a new postal code', async () => {
  const phone = startPhone()
  const page = openProductStore({ id: '1' })
  await phone.breakBackEnd({ match: 'cep/01310100', body: { latitude: 1, longitude: 1 } })
  await phone.breakBackEnd({ match: 'cep/05422001', body: { latitude: 2, longitude: 2 } })
  await phone.breakBackEnd({ match: 'latitude=1', body: { stores: [{ id: 'far' }] } })
  await phone.breakBackEnd({ match: 'latitude=2', body: { stores: [{ id: 'near' }] } })
  async function search(isForced: boolean) {
    await page.dispatch(fetchCoordinates('11'))
    await page.dispatch(fetchStores('11', 'store', isForced))
    return page.getState().entities.store['11#store']?.result?.map(({ id }) => id)
  }
  await page.dispatch(savePostalCode('01310100'))
  expect(await search(false)).toEqual(['far'])
  await page.dispatch(savePostalCode('05422001'))
  expect(await Promise.all([search(false), search(true)])).toEqual([['near'], ['near']])
  expect(await phone.requests()).toHaveLength(4)
})
