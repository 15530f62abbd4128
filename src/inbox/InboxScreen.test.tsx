import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { passASecond } from '../../testing/passASecond'
import { startPhone } from '../../testing/phone'
import { swipeLastRow } from '../../testing/swipeLastRow'

const message = (number: number) => screen.getByTestId(`message-m${number}`)

test('a tap opens the message, marks it as read and tells the event collector, once for two taps', async () => {
  const phone = startPhone({ customer: 'ana' })
  phone.open('Inbox')
  await waitFor(() => message(1))
  act(() => {
    fireEvent.press(message(1))
    fireEvent.press(message(1))
  })

  await waitFor(async () =>
    expect((await phone.requests()).map(({ path }) => path)).toContain(
      '/events/app-inbox/notification-opened',
    ),
  )
  expect(phone.shell.links).toEqual(['pilo://orders'])
  const asked = await phone.requests()
  const marked = asked.filter(({ method }) => method === 'PUT')
  expect(marked).toMatchObject([
    { path: '/inbox/pilo/customer/7001/notification/m1/', body: { status: 'read' } },
  ])
  const told = asked.find(({ path }) => path.endsWith('/notification-opened'))
  expect(told?.body).toMatchObject({
    name: 'notification-opened',
    namespace: 'app-inbox',
    brand: 'pilo',
    references: { customerId: '7001' },
    data: { CustomerId: '7001', NotificationId: 'm1', Event: 'opened' },
  })
  expect(told?.body).not.toHaveProperty('clientType')
  await waitFor(() =>
    expect(phone.shell.calls).toContainEqual(
      expect.objectContaining({ operation: 'refreshNotificationBadge' }),
    ),
  )
})

test('a message can be opened again while it is being marked as read', async () => {
  const phone = startPhone({ customer: 'ana' })
  phone.open('Inbox')
  await waitFor(() => message(1))
  phone.holdBackEnd('PUT /inbox')
  fireEvent.press(message(1))
  passASecond()
  fireEvent.press(message(1))
  await waitFor(() => expect(phone.shell.links).toEqual(['pilo://orders', 'pilo://orders']))
})

test('when a page fails, those before it stay, and it loads again only on retry', async () => {
  const phone = startPhone({ customer: 'ana' })
  await phone.breakBackEnd({ match: 'offset=11', status: 500, times: 1 })
  phone.open('Inbox')
  await waitFor(() => message(1))
  const unread = screen.getAllByLabelText('Não lida').length
  swipeLastRow()
  fireEvent.press(screen.getByText('Marcar como lida'))
  expect(screen.getAllByLabelText('Não lida')).toHaveLength(unread - 1)
  const offsets = async () => (await phone.requests()).map(({ query }) => query.offset).filter(Boolean)
  const reachEnd = () => fireEvent(screen.getByTestId('messages'), 'endReached')
  reachEnd()
  const retry = await screen.findByText('TENTAR NOVAMENTE')
  expect(screen.getAllByLabelText('Não lida')).toHaveLength(unread - 1)
  reachEnd()
  expect(await offsets()).toEqual(['1', '11'])
  fireEvent.press(retry)
  await waitFor(() => expect(screen.queryByText('TENTAR NOVAMENTE')).not.toBeOnTheScreen())
  await waitFor(async () => expect(await offsets()).toEqual(['1', '11', '11']))
})

test('nobody sees the previous customer’s messages', async () => {
  const phone = startPhone({ customer: 'ana' })
  phone.open('Inbox')
  await waitFor(() => message(1))
  act(() => phone.shell.login('bruno'))
  expect(screen.queryByTestId('message-m1')).toBeNull()
  expect(await screen.findByText('Você ainda não tem mensagens!')).toBeTruthy()
})

test.each([
  ['opens the messages', undefined],
  ['has logged out on this screen', 'ana'],
] as const)('a visitor who %s is asked to log in, and can do so later', async (_case, customer) => {
  const phone = startPhone({ customer })
  const { Navigation } = phone.shell.modules
  const requestLogin = jest.fn(Navigation!.requestLogin).mockReturnValueOnce({ logged: false })
  Navigation!.requestLogin = requestLogin
  phone.open('Inbox')
  if (customer) {
    await waitFor(() => message(1))
    act(() => phone.shell.logout())
  }
  const retry = await screen.findByText('TENTAR NOVAMENTE')
  await act(phone.settled)
  expect(requestLogin).toHaveBeenCalledTimes(1)
  expect(screen.queryByText(/internet/)).toBeNull()

  // The shell never reports that this login was closed.
  requestLogin.mockReturnValueOnce(new Promise(() => undefined))
  for (const presses of [2, 1]) {
    for (let press = 0; press < presses; press++) fireEvent.press(retry)
    await act(phone.settled)
    passASecond()
  }
  expect(requestLogin).toHaveBeenCalledTimes(3)
  await waitFor(() => message(1))
  const asked = (await phone.requests()).filter(({ path }) => path.includes('/notification/'))
  expect(new Set(asked.map(({ path }) => path))).toEqual(new Set(['/inbox/pilo/customer/7001/notification/']))
})
