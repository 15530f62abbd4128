/*
 * Runs the quote thunks against a page store and a simulated phone whose back end gives prepared
 * answers. `start` ties the two together: tests ask for quotes, read the resulting entry from the
 * store and count requests to see whether the cache or a switch held one back. An answer has to be
 * prepared before the request that it is meant for.
 */
import { openProductStore } from '../../../testing/productPage'
import { startPhone } from '../../../testing/phone'
import { resetFreight } from '../store/entities/freights'
import { setCookie } from '../store/session/cookies'
import { mountFreightId } from './freightLines'
import { fetchFreight } from './fetchFreight'

const lines = [{ sku: '11', sellerId: '7', salesPrice: 100, condition: 'NEW' }]
/**
 * DRONE is in the answer to show that an option can be left out, and CONVENTIONAL stands before
 * EXPRESS to show that the page's order replaces the answer's.
 */
const answer = (cep: string, more = {}) => ({
  cep,
  options: [
    { id: 'DRONE', price: 1 },
    { id: 'CONVENTIONAL', price: 0, eta: { businessDays: 3, text: 'Até 24/12' } },
    { id: 'EXPRESS', price: 9.9, eta: { hours: 3 } },
  ],
  ...more,
})

function start(feature = {}) {
  const phone = startPhone()
  const page = openProductStore({ id: '1' }, { feature })
  return {
    phone,
    page,
    ask: (cep: string, typed?: boolean) => page.dispatch(fetchFreight(cep, lines, typed, 'o1')),
    // The entry is found by the same key that `fetchFreight` stores it under, here "11#7#NEW".
    entry: () => page.getState().entities.freights[mountFreightId(lines)],
    asked: async () => (await phone.requests()).length,
  }
}

test('formats the options in the page’s order, and caches the quote for a postal code and subscription', async () => {
  const { phone, page, ask, entry, asked } = start({ sfsFreightName: 'EXPRESS' })
  await phone.breakBackEnd({
    match: 'delivery',
    body: answer('01310100', { warnings: [{ code: 'WEEKEND' }] }),
  })
  await ask('01310100')
  expect(entry()).toMatchObject({
    isLoading: false,
    message: 'O produto chegará no final de semana.',
    options: {
      SFS: true,
      typed: false,
      options: [
        {
          id: 'EXPRESS',
          formattedName: 'Pra já',
          formattedPrice: 'R$ 9,90',
          formattedTotalPrice: 'R$ 109,90',
        },
        { id: 'CONVENTIONAL', formattedPrice: 'grátis', formattedDays: '3 dias úteis' },
      ],
    },
  })
  // The mask is removed before the comparison and a finished quote also serves a typed request, so
  // the count stays at 1.
  await ask('01310-100', true)
  expect(await asked()).toBe(1)
  // The subscription status is part of the remembered question, so the same postal code is
  // requested again.
  await page.dispatch(setCookie('c_prime', true))
  await ask('01310100')
  expect(await asked()).toBe(2)
  page.dispatch(resetFreight())
  await ask('01310100')
  expect(await asked()).toBe(3)
})

test('requests no automatic quotes while the switch is off', async () => {
  const { ask, asked } = start({ freightAuto: 'false' })
  await ask('01310100')
  expect(await asked()).toBe(0)
  await ask('01310100', true)
  expect(await asked()).toBe(1)
})

test('a late quote for the previous postal code is dropped', async () => {
  const { phone, ask, entry } = start()
  await phone.breakBackEnd({ match: 'cep=01310100', body: answer('01310100'), delay: 60 })
  await phone.breakBackEnd({ match: 'cep=50030230', body: answer('50030230') })
  // Both requests write to one entry, because the key leaves out the postal code. The first is
  // left pending so that its answer arrives after the second.
  const slow = ask('01310100', true)
  await ask('50030230', true)
  await slow
  expect(entry()?.options?.cep).toBe('50030230')
})

test.each([
  [
    'tells why it refuses',
    { status: 422, body: { errorCode: 'CANT_DELIVER' } },
    /^Desculpe, essa loja não faz/,
  ],
  ['has no answer', { status: 500, body: '<html>' }, /^Cálculo de frete indisponível/],
])('shows a message when the back end %s', async (_case, fault, message) => {
  const { phone, ask, entry } = start()
  await phone.breakBackEnd({ match: 'delivery', ...fault })
  // The thunk resolves even when the request fails, so the outcome is read from the entry.
  await ask('01310100')
  expect(entry()).toMatchObject({ isLoading: false, message: expect.stringMatching(message) as string })
  expect(entry()?.error).toBeTruthy()
})
