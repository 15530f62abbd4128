import { openCatalogue } from '../../../../testing/storeCatalogue'
import { getCurrentDateWithSum } from '../../../core/formats'
import { createKelmStore, isKelmStore } from './KelmStore'
import { normaliseStore } from './normaliseStore'
import { setStoreAndLocation } from './place'
import type { SourceLocation } from './records'
import { getOperationTimeWarningVisibility } from './sameDayWarning'
import { getStores } from './stores'

test.each([
  ['nobody agreed', undefined, true],
  ['it was agreed 30 days ago', 30, false],
  ['it was agreed 31 days ago', 31, true],
])('the notice on today’s last hour, where %s', async (_case, days, isDue) => {
  const agreed = days && getCurrentDateWithSum(-days, 'days')
  openCatalogue({ kept: { OPERATION_TIME_WARNING_AGREED: agreed } })
  expect(await getOperationTimeWarningVisibility()).toBe(isDue)
})

test.each<[string, Partial<SourceLocation>, (string | undefined)[]]>([
  ['a position without coordinates', { type: 'GPS' }, ['Falha ao carregar lojas', undefined]],
  ['a postal code that nobody knows', { type: 'CUSTOMER_ADDRESS', cep: '01310999' }, [undefined, undefined]],
  ['an address', { type: 'CUSTOMER_ADDRESS', cep: '01310-100' }, [undefined, '502']],
])('stores near %s', async (_case, location, expected) => {
  openCatalogue()
  const store = createKelmStore()
  setStoreAndLocation(store, { id: '501' }, location as SourceLocation)
  const { error, stores } = await getStores(store, { limit: 2 })
  expect([error?.title, stores?.[0]?.id]).toEqual(expected)
})

test('a store that another feature kept gets an address on one line and the chain’s logo', () => {
  openCatalogue()
  const address = {
    address: 'Rua Augusta',
    number: '1508',
    neighborhood: 'Consolação',
    city: 'São Paulo',
    state: 'SP',
  }
  expect(
    normaliseStore({ id: 'x', sellerId: '52931048000173', sellerStoreId: '502', name: 'Loja', address }),
  ).toEqual({
    uniqueId: 'x',
    id: '502',
    sellerId: '52931048000173',
    name: 'Loja',
    address: 'Rua Augusta, 1508, Consolação, São Paulo - SP',
    image: expect.stringMatching(/^http.+\/marketplace\/logo\/grande\/52931048000173\.jpg$/) as string,
  })
})

test.each([
  [undefined, false],
  [{ id: '601', sellerId: '22333444000155' }, false],
  [{ id: '501', sellerId: '52931048000173' }, true],
])('%j is the chain’s own: %s', (selectedStore, isOwn) => {
  openCatalogue()
  expect(isKelmStore({ selectedStore })).toBe(isOwn)
})
