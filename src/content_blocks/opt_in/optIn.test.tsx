/*
 * Draws the block through startPhone and compares what a visitor sees with the queries that were
 * requested. The cases cover a plain sign-up, one with a friend, a service that fails once, and
 * the change from one customer to the next. Each test begins with start, whose helpers write into
 * a field by its placeholder, press the button and read the queries back.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { Alert, ToastAndroid } from 'react-native'
import { startPhone, type PhoneOptions } from '../../../testing/phone'
import { ZembaCR } from './ZembaCR'

/**
 * The published texts that the tests start from; each test overrides only what it is about.
 */
const component = {
  crTitle: 'Ofertas',
  opt: 'in',
  eventId: '41',
  eventName: 'CR_TESTE',
  origin: 'app',
  confirmation: 'true',
  urlPolitica: 'hotsite/privacidade',
}
/**
 * What the expected queries have in common. `mail`, `o` and `event_id` differ between customer and
 * friend, so each test adds them.
 */
const own = { event_name: 'CR_TESTE', opt: 'in', send_email: 'true', m: 'pilostra' }

/**
 * Spying again on a method that is already mocked hands back the same mock, so mockClear drops the
 * calls of earlier tests.
 */
function start(published: object = {}, options?: PhoneOptions) {
  const phone = startPhone(options)
  jest.spyOn(console, 'warn').mockImplementation()
  const alert = jest.spyOn(Alert, 'alert').mockClear().mockImplementation()
  phone.draw(<ZembaCR componentData={{ ...component, ...published }} configs={{ brand_name: 'pilostra' }} />)
  return {
    ...phone,
    alert,
    write: (field: string, text: string) => fireEvent.changeText(screen.getByPlaceholderText(field), text),
    send: () => fireEvent.press(screen.getByText('cadastrar')),
    asked: async () => (await phone.requests()).map(({ query }) => query),
  }
}

test('signs an address up once, and a friend only where one is named', async () => {
  const { alert, write, send, asked } = start({ mgmEventId: '42' })
  await screen.findByText('ofertas')
  // Has no top-level domain and must be turned down before a request is made.
  write('E-mail', 'ana@casa')
  send()
  expect(alert).toHaveBeenCalledWith(
    'E-mail inválido',
    'Por favor, forneça um email válido',
    expect.anything(),
    undefined,
  )
  write('E-mail', 'ana@casa.com')
  const button = screen.getByText('cadastrar')
  // Both presses share one act, so no new render comes between them and a disabled button couldn't
  // stop the second.
  act(() => {
    fireEvent.press(button)
    fireEvent.press(button)
  })
  expect(await screen.findByText('Email cadastrado com sucesso!')).toBeOnTheScreen()
  // One query in all: the invalid address sent nothing, the second press was dropped, and the
  // empty friend field added nobody although mgmEventId is set.
  expect(await asked()).toEqual([{ ...own, mail: 'ana@casa.com', o: 'app', event_id: '41' }])
})

test('invites a friend under an event of their own, and asks both to confirm', async () => {
  const { write, send, asked } = start({ mgmEventId: '42', opt: 'out' })
  await screen.findByText('ofertas')
  write('E-mail', 'ana@casa.com')
  write('E-mail do seu amigo', 'bia@casa.com')
  send()
  expect(await screen.findByText('Quase lá!')).toBeOnTheScreen()
  // The friend's query carries mgmEventId, here 42, both as its origin and as its event, where the
  // customer's has 'app' and 41.
  expect(await asked()).toEqual([
    { ...own, opt: 'out', mail: 'ana@casa.com', o: 'app', event_id: '41' },
    { ...own, opt: 'out', mail: 'bia@casa.com', o: '42', event_id: '42' },
  ])
})

// Three ways to fail that must look the same to the visitor: one message, and the form back with
// its text.
test.each([
  ['refuses', { body: 2 }],
  ['is down', { status: 503, body: 1 }],
  ['answers nonsense', { body: '<html>' }],
])(
  'says that it failed, and gives the form back with what was written, where the service %s',
  async (_case, fault) => {
    const { write, send, breakBackEnd, asked } = start()
    const said = jest.spyOn(ToastAndroid, 'show').mockClear().mockImplementation()
    await screen.findByText('ofertas')
    // The fault holds for one request, so that sending again below can succeed without writing the
    // address anew.
    await breakBackEnd({ match: 'cr.php', times: 1, ...fault })
    write('E-mail', 'ana@casa.com')
    send()
    // The field shows the address before sending too, so waiting for it alone could pass before
    // anything had been requested.
    await waitFor(async () => expect(await asked()).toHaveLength(1))
    await waitFor(() => expect(screen.getByPlaceholderText('E-mail')).toHaveDisplayValue('ana@casa.com'))
    expect(said.mock.calls.map(([text]) => text)).toEqual(['Não deu certo. Tente novamente.'])
    send()
    expect(await screen.findByText('Email cadastrado com sucesso!')).toBeOnTheScreen()
  },
)

test('customers see it only where editors say so, and nobody finds what another one wrote', async () => {
  const { shell, write } = start({}, { customer: 'ana' })
  await waitFor(() => expect(screen.toJSON()).toBeNull())
  act(() => shell.logout())
  await screen.findByText('ofertas')
  write('E-mail', 'ana@casa.com')
  act(() => shell.login('bruno'))
  await waitFor(() => expect(screen.toJSON()).toBeNull())

  screen.unmount()
  // Here the block may show for both customers, so the empty field at the end must come from the
  // change of customer, not from the block being hidden.
  const visible = start({ keepVisibleWithLoggedUser: 'Sim' }, { customer: 'ana' })
  await screen.findByText('ofertas')
  visible.write('E-mail', 'ana@casa.com')
  act(() => visible.shell.login('bruno'))
  expect(await screen.findByPlaceholderText('E-mail')).toHaveDisplayValue('')
})
