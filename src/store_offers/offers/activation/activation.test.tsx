/*
 * Runs the activation through the offer's own page, from the press to the dialog or alert, on a
 * simulated phone and back end. `openOffer` starts the phone, logs in a customer if one is given,
 * and waits for the button, so a test can press at once. Faults are set before the press that
 * should meet them. The tests then look at the screen, the alerts, the requests and the device
 * storage.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { Alert } from 'react-native'
import type { PersonKey } from '../../../../backends/people'
import { firstStoreOffer } from '../../../../backends/store_offers/storeOffers'
import { passASecond } from '../../../../testing/passASecond'
import { startPhone } from '../../../../testing/phone'

const code = firstStoreOffer()!

/** An offer's own page on a phone of this customer's. */
async function openOffer(customer?: PersonKey) {
  // The mock keeps the alerts from opening and records them for `alerts`. It is undone after each
  // test.
  const alert = jest.spyOn(Alert, 'alert').mockImplementation()
  const phone = startPhone({ brand: 'ovra' })
  if (customer) phone.shell.login(customer)
  phone.open('KELMOffer', { offerId: code })
  await screen.findByText('ativar desconto')
  return {
    ...phone,
    // The second argument is the message; the title isn't compared.
    alerts: () => alert.mock.calls.map(([, text]) => text),
    activations: async () =>
      (await phone.requests())
        .filter(({ path }) => path === '/store-offers/activation')
        .map(({ body }) => body),
  }
}
const press = (text = 'ativar desconto') => fireEvent.press(screen.getByText(text))

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation())
afterEach(() => jest.restoreAllMocks())

test('a visitor logs in and has the discount; two taps activate it once', async () => {
  const phone = await openOffer()
  // Both presses happen in one `act`, before the button is drawn as disabled. Only the busy mark
  // in `whileBusy` can stop the second one.
  act(() => {
    press()
    press()
  })
  expect(await screen.findByText('desconto ativado')).toBeTruthy()
  expect(await phone.activations()).toEqual([
    { customerId: '7001', offerId: code, token: expect.stringMatching(/^segredo-da-ana/) },
  ])
  // The first one on a device says what comes next, until it is touched.
  fireEvent.press(await screen.findByLabelText('desconto ativado'))
  await waitFor(() => expect(screen.queryByLabelText('desconto ativado')).not.toBeOnTheScreen())
  expect(JSON.parse(phone.shell.storage['@SelectedOffer:selectedList-7001']!)).toEqual([code])
})

test('a login that was left without a word opens again with the next press', async () => {
  const phone = await openOffer()
  const { Navigation } = phone.shell.modules
  const { requestLogin } = Navigation!
  // A promise that never settles stands for a login that was closed without an answer. If the
  // offer stayed busy during the login, the next press would do nothing.
  Navigation!.requestLogin = jest.fn(() => new Promise(() => undefined))
  press()
  await waitFor(() => expect(Navigation!.requestLogin).toHaveBeenCalledTimes(1))
  // The phone's own login is put back, so that the second press can finish.
  Navigation!.requestLogin = requestLogin
  passASecond()
  fireEvent.press(await screen.findByText('ativar desconto'))
  expect(await screen.findByText('desconto ativado')).toBeTruthy()
})

test.each<[string, { customer?: PersonKey; nextLogin?: null; status?: number }, string]>([
  ['a visitor who doesn’t log in', { nextLogin: null }, 'Para ativar o cupom é preciso estar logado.'],
  ['a company', { customer: 'limeira' }, 'As ofertas estão disponíveis apenas para pessoa física.'],
  [
    'a failure',
    { customer: 'ana', status: 503 },
    'Não foi possível ativar seu desconto. Por favor, verifique sua conexão com a internet.',
  ],
])('%s is told why there is no discount', async (_case, { customer, nextLogin, status }, text) => {
  const phone = await openOffer(customer)
  // Only an explicit null makes the login end without a customer. The other cases leave the
  // phone's login as it is.
  if (nextLogin === null) phone.shell.nextLogin = null
  if (status) await phone.breakBackEnd({ match: '/activation', status })
  press()
  await waitFor(() => expect(phone.alerts()).toEqual([text]))
  expect(await screen.findByText('ativar desconto')).toBeTruthy()
  expect(screen.queryByText('desconto ativado')).toBeNull()
})

// The first fault strikes once, so the retry with a new token succeeds. The second is an error by
// its status, but its text says that the offer is active, which counts as a success.
test.each([
  ['a token that has run out', { status: 401, times: 1 }],
  ['an offer that is active already', { status: 409, body: { mensagem: 'Esta oferta já foi ativada' } }],
])('%s is no reason to refuse the discount', async (_case, fault) => {
  const phone = await openOffer('ana')
  await phone.breakBackEnd({ match: '/activation', ...fault })
  press()
  expect(await screen.findByText('desconto ativado')).toBeTruthy()
  expect(phone.alerts()).toEqual([])
})

test('who has no CPF on record gives it once; the device doesn’t keep it', async () => {
  const phone = await openOffer('karen')
  press()
  const field = await screen.findByPlaceholderText('Digite seu CPF (só números)')
  // The field is still empty, so the press ends in an alert before any request, and the dialog
  // stays open.
  press('Confirmar')
  await waitFor(() => expect(phone.alerts()).toEqual(['É preciso informar seu CPF para ativar o desconto.']))

  // Only the first attempt to save fails. It must lead to a second alert and to no activation.
  await phone.breakBackEnd({ match: '/customers/', status: 503, times: 1 })
  fireEvent.changeText(field, '529.982.247-25')
  press('Confirmar')
  await waitFor(() => expect(phone.alerts()).toHaveLength(2))
  expect(await phone.activations()).toEqual([])

  // The busy mark of the failed attempt must be gone first, since a press before that is ignored.
  await screen.findByText('Confirmar')
  press('Confirmar')
  expect(await screen.findByText('desconto ativado')).toBeTruthy()
  // The last request to this path is the attempt that succeeded, and it carries the digits without
  // dots and dash.
  const saved = (await phone.requests()).findLast(({ path }) => path === '/customers/customer/7011')
  expect(saved?.body).toEqual({ type: { pf: { cpf: '52998224725' } } })
  // The device keeps a '1' as a note that there is a CPF, not the number.
  expect(phone.shell.storage['7011:cpf']).toBe('1')
})

test('a device that fails to remember leaves the discount active', async () => {
  const phone = await openOffer('ana')
  // Reading this key throws, so the question whether it is the first activation falls back to
  // false. The activation itself has succeeded by then.
  Object.defineProperty(phone.shell.storage, 'tutorial_viewed', {
    get() {
      throw new Error('Armazenamento indisponível')
    },
  })
  press()
  expect(await screen.findByText('desconto ativado')).toBeTruthy()
  expect(phone.alerts()).toEqual([])
})

test('another customer doesn’t find the offers of the one before active', async () => {
  const { shell } = await openOffer('ana')
  press()
  await screen.findByText('desconto ativado')
  act(() => shell.login('bruno'))
  expect(await screen.findByText('ativar desconto')).toBeTruthy()
  act(() => shell.login('ana'))
  // The marks in memory were cleared when the customer changed, so the active state has to come
  // from the offer's record this time.
  expect(await screen.findByText('desconto ativado')).toBeTruthy()
})

test('an offer that can’t be had says so, and comes on retry', async () => {
  const phone = startPhone({ brand: 'ovra' })
  // The fault strikes once, so that the retry gets an answer.
  await phone.breakBackEnd({ match: '/kelm-offer/', status: 503, times: 1 })
  phone.open('KELMOffer', { offerId: code })
  fireEvent.press(await screen.findByText('tentar novamente'))
  expect(await screen.findByText('veja mais ofertas')).toBeTruthy()
})
