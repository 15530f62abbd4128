/*
 * Drives the whole grocery on a simulated phone, from the login to leaving for a store. The tests
 * open it, mostly through openMarket, press what a customer would, and then look at the screen,
 * the requests sent and the calls made to the shell. Answers that fail or are held back must be
 * arranged before the action that asks for them. phone.settled is awaited inside act so that state
 * changes land before the checks.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { AppState as Foreground } from 'react-native'
import { startPhone, type PhoneOptions } from '../../testing/phone'
import { appActions } from './store/appSlice'
import { groceryStore } from './store/groceryStore'

/** Opens the grocery on a phone that another customer has used before. */
async function openMarket(options: PhoneOptions = { customer: 'ana' }, prepare?: (phone: Phone) => unknown) {
  startPhone()
  const phone = startPhone({ brand: 'ovra', ...options })
  // Runs before the opening, so that a broken answer or a prepared login is in place for the first
  // request.
  await prepare?.(phone)
  phone.open('FennuMarket')
  await act(phone.settled)
  return phone
}
type Phone = ReturnType<typeof startPhone>
type Body = { access_token: string }
const press = async (text: string | RegExp, phone: Phone) => {
  fireEvent.press(screen.getByText(text))
  await act(phone.settled)
}
const asked = async ({ requests }: Phone, path: string) =>
  (await requests()).filter((request) => request.path.includes(path))

test('a customer’s login is exchanged, and markets of each type show', async () => {
  const phone = await openMarket()
  expect(await asked(phone, 'auth/ovrana')).toMatchObject([
    { body: { customer_id: '7001', access_token: 'segredo-da-ana', postal_code: '01310100' } },
  ])
  expect(phone.shell.calls.map(({ operation }) => operation)).not.toContain('requestLogin')
  expect(screen.getByText('entregar em 01310-100')).toBeOnTheScreen()
  expect(screen.getByText('5 lojas')).toBeOnTheScreen()
  expect(screen.getAllByText('1 loja')).toHaveLength(2)
  expect(screen.queryByText('Mercado Aurora')).toBeNull()

  // This both unfolds the rest of the type and narrows the page to it, so Esquina Já, which is of
  // another type, goes until the way back is pressed.
  await press('ver mais 2', phone)
  expect(screen.getByText('Mercado Aurora')).toBeOnTheScreen()
  expect(screen.queryByText('Esquina Já')).toBeNull()
  fireEvent.press(screen.getByLabelText('Voltar para todos'))
  expect(screen.getByText('Esquina Já')).toBeOnTheScreen()
})

test('a visitor logs in first; who refuses it leaves', async () => {
  // A null login plays a customer who refuses. The grocery then closes itself and sends the
  // partner nothing.
  const phone = await openMarket({}, ({ shell }) => (shell.nextLogin = null))
  expect(phone.shell.calls.at(-1)?.operation).toBe('closeShellContainer')
  expect(await asked(phone, 'auth/ovrana')).toEqual([])

  const other = await openMarket({}, ({ shell }) => (shell.nextLogin = 'bruno'))
  expect((await asked(other, 'auth/ovrana')).at(-1)).toMatchObject({ body: { customer_id: '7002' } })
  expect(screen.getByText('Esquina Já')).toBeOnTheScreen()
})

test.each(['FennuMarket', 'FennuMarketWebView'])(
  '%s can be left while the shell doesn’t answer the login',
  async (name) => {
    const { shell, open, settled } = startPhone({ brand: 'ovra' })
    // A promise that never settles keeps the login pending, so the way out has to work without it.
    shell.modules.Navigation!.requestLogin = () => new Promise(() => undefined)
    open(name)
    await act(settled)
    fireEvent.press(screen.getByLabelText('Voltar'))
    expect(shell.calls.at(-1)?.operation).toBe('closeShellContainer')
  },
)

test('a login that the partner refuses can be tried again', async () => {
  // Only the first exchange fails. A 503 isn't repeated unasked, so the dialog shows, and its
  // retry gets the working answer.
  const phone = await openMarket({ customer: 'ana' }, ({ breakBackEnd }) =>
    breakBackEnd({ match: 'auth/ovrana', status: 503, times: 1 }),
  )
  expect(screen.getByText('Não foi possível entrar no mercado')).toBeOnTheScreen()
  await press('Tentar novamente', phone)
  expect(screen.getByText('Esquina Já')).toBeOnTheScreen()
})

test('a login that has run out is renewed for the partner', async () => {
  // Unlike a 503, a 401 brings a second exchange with a renewed token, without a press by the
  // customer.
  const phone = await openMarket({ customer: 'ana' }, ({ breakBackEnd }) =>
    breakBackEnd({ match: 'auth/ovrana', status: 401, times: 1 }),
  )
  expect((await asked(phone, 'auth/ovrana')).map(({ body }) => (body as Body).access_token)).toEqual([
    'segredo-da-ana',
    'segredo-da-ana-1',
  ])
  expect(screen.getByText('Esquina Já')).toBeOnTheScreen()
})

test('who logs out on another screen is asked to log in once this one is back in front', async () => {
  const phone = await openMarket()
  const cover = (screen_id: string) =>
    act(async () => {
      phone.shell.emit('screenDidAppear', { screen_id })
      await phone.settled()
    })
  await cover('Inbox-1')
  phone.shell.nextLogin = null
  await act(async () => phone.shell.logout())
  const logins = () => phone.shell.calls.filter(({ operation }) => operation === 'requestLogin').length
  // The markets go at once, but no login is asked for while another screen is in front.
  expect([screen.queryByText('Esquina Já'), logins()]).toEqual([null, 0])
  await cover('FennuMarket-1')
  // The login screen covers the grocery too. Coming back from it after a refusal must not ask
  // again, so the count stays at 1.
  await cover('Login')
  await cover('FennuMarket-1')
  expect(logins()).toBe(1)
})

test('another customer finds nothing of the one before', async () => {
  const phone = await openMarket()
  await press(/entregar em/, phone)
  expect(screen.getByText('Trabalho')).toBeOnTheScreen()
  // Holding the exchange keeps the grocery between the two customers, where anything left of the
  // first would still show.
  const release = phone.holdBackEnd('auth/ovrana')
  await act(async () => phone.shell.login('fabio'))
  expect(screen.queryByText('Trabalho')).toBeNull()
  expect(screen.queryByText('Esquina Já')).toBeNull()
  release()
  await act(phone.settled)
  await press(/entregar em/, phone)
  expect(screen.getByText('Rua Barroso, 98')).toBeOnTheScreen()
  expect(screen.queryByText('Trabalho')).toBeNull()
})

test('a new address is found by its postal code, and header and markets follow', async () => {
  const phone = await openMarket()
  await press(/entregar em/, phone)
  await press('Adicionar novo', phone)
  const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text)
  // The first code's answer comes after the second has been typed.
  const release = phone.holdBackEnd('/ws/01310100')
  type('CEP', '01310100')
  type('CEP', '69005140')
  await act(phone.settled)
  release()
  await act(phone.settled)
  // The late answer for 01310100 must not overwrite the street found for 69005140.
  expect(screen.getByLabelText('Rua')).toHaveProp('value', 'Rua Barroso')
  type('Numero', '98')
  // Pressed twice with no wait between. toMatchObject compares the length of a list too, so a
  // second POST would fail the test.
  fireEvent.press(screen.getByText('Salvar endereço'))
  await press('Salvar endereço', phone)
  expect((await asked(phone, 'v2/addresses')).filter(({ method }) => method === 'POST')).toMatchObject([
    { body: { postal_code: '69005-140', street_name: 'Rua Barroso', city_name: 'Manaus', state_id: 'AM' } },
  ])
  expect(screen.getByText('entregar em Rua Barroso')).toBeOnTheScreen()
  expect(screen.getByText('Ainda não chegamos nessa região')).toBeOnTheScreen()
})

test('an address whose postal code can’t be looked up says so, and keeps what was typed', async () => {
  const phone = await openMarket()
  await press(/entregar em/, phone)
  await press('Adicionar novo', phone)
  // Set before the typing, since entering a postal code is enough to start its lookup.
  await phone.breakBackEnd({ match: '/ws/', status: 503, times: 2 })
  const typed = { CEP: '69005140', Rua: 'Rua Barroso', Bairro: 'Centro', Numero: '98' }
  for (const [label, text] of Object.entries(typed)) fireEvent.changeText(screen.getByLabelText(label), text)
  await act(phone.settled)
  await press('Salvar endereço', phone)
  expect(screen.getByText('Não foi possível consultar o CEP')).toBeOnTheScreen()
  await press('Ok, entendi', phone)
  expect(screen.getByLabelText('Rua')).toHaveProp('value', 'Rua Barroso')
})

test('markets that can’t be had are no region without markets, and come with another try', async () => {
  // The reply arrives but holds no list. It has to count as a failure, not as a region without
  // markets.
  const phone = await openMarket({ customer: 'ana' }, ({ breakBackEnd }) =>
    breakBackEnd({ match: 'bff/stores', body: 'null', times: 1 }),
  )
  await press('Ok, entendi', phone)
  expect(screen.queryByText('Ainda não chegamos nessa região')).toBeNull()
  await press('tentar novamente', phone)
  expect(screen.getByText('Esquina Já')).toBeOnTheScreen()
})

test('coming back to the app asks again; markets that are the same stay, and types that failed come', async () => {
  // The spy has to be there before the grocery opens, to catch the handlers it registers; tell
  // then plays the system's part by calling them.
  const listen = jest.spyOn(Foreground, 'addEventListener').mockClear()
  const phone = await openMarket({ customer: 'ana' }, ({ breakBackEnd }) =>
    breakBackEnd({ match: 'stores/types', status: 500, times: 1 }),
  )
  await press('Ok, entendi', phone)
  const tell = (state: 'background' | 'active') =>
    listen.mock.calls.forEach(([event, handler]) => event === 'change' && handler(state))
  await act(async () => {
    tell('background')
    tell('active')
    await phone.settled()
  })
  expect(screen.getByText('Esquina Já')).toBeOnTheScreen()
  // One request comes from the opening and one from the return to the app.
  expect(await asked(phone, 'bff/stores')).toHaveLength(2)
})

test('what can’t be drawn is forgotten with the next try', async () => {
  for (const how of ['error', 'warn'] as const) jest.spyOn(console, how).mockImplementation()
  const phone = await openMarket()
  // A number where the header expects text makes it fail to draw. groceryStore gives the store
  // that the open grocery uses, so the screen reacts.
  act(() => void groceryStore().dispatch(appActions.setAddress({ postal_code: 7 as never })))
  const failed = screen.getByText('Falha na conexão!')
  await press('tentar novamente', phone)
  expect(failed).not.toBeOnTheScreen()
  expect(screen.getByText('Esquina Já')).toBeOnTheScreen()
  jest.restoreAllMocks()
})

test('markets show when nobody tells their types, or odd values stand among them', async () => {
  const phone = await openMarket({ customer: 'ana' }, async ({ breakBackEnd }) => {
    // Type 1 comes without a label and type 4 with its id as text; they still show as
    // supermercados and expressos.
    await breakBackEnd({ match: 'stores/types', body: [{ id: 1 }, { id: '4', label: 'Expressos' }] })
    const market = { slug: 'aurora', deliveryTypes: [{ id: 1 }] }
    const odd = { ...market, id: 1, typeId: 1, storeBrandName: 2026, distance: '0.5' }
    const known = { ...market, id: 2, typeId: 4, storeBrandName: 'Esquina Já' }
    // The 7 is no market and must not keep its neighbours from showing, even the one whose brand
    // name is a number.
    await breakBackEnd({ match: 'bff/stores', body: [odd, 7, known] })
  })
  for (const text of ['todos', 'supermercados', '2026', '0.5km', 'expressos', 'Esquina Já'])
    expect(screen.getAllByText(text)).toBeTruthy()
  expect(phone.shell.links).toEqual([])
})

test('a store of the chain asks first, then leads out of the grocery', async () => {
  const phone = await openMarket()
  await press('Lojas Ovrana', phone)
  await press('não, quero continuar aqui', phone)
  expect(phone.shell.links).toEqual([])
  await press('Lojas Ovrana', phone)
  // Doesn't go through press: the redirect waits 50 ms on a timer between its two links, so
  // waitFor checks until both are there.
  fireEvent.press(screen.getByText('ok, ver lojas ovrana'))
  await waitFor(() => expect(phone.shell.links).toEqual(['ovra://dismiss', 'ovra://kelm-store']))
})
