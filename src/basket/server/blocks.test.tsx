import { fireEvent, screen, waitFor } from '@testing-library/react-native'
import { ToastAndroid } from 'react-native'
import { passASecond } from '../../../testing/passASecond'
import { startPhone, type PhoneOptions } from '../../../testing/phone'
import { getCurrentRoute } from '../navigation/navigation'
import { queryCache } from '../session/queryCache'

// Each test opens a session of its own.
beforeEach(() => queryCache().clear())
afterEach(() => jest.restoreAllMocks())

/** Opens the server-driven basket, and waits for its footer. */
async function openBasket(customer: PhoneOptions['customer'], more: PhoneOptions = {}) {
  const phone = startPhone({ customer, ...more })
  phone.open('Basket', { configs: { enableBFF: true, maxQueryRetries: 0 } })
  await screen.findByText(/comprar$|continuar|adicionar mais produtos|escolher mais produtos/i)
  /** The actions that were sent to the session, without its record. */
  const steps = async () =>
    (await phone.requests())
      .filter(({ path }) => path.endsWith('/session/action'))
      .map(({ body }) => {
        const { type, payload } = body as { type: string; payload: object }
        return [type, payload]
      })
  return { ...phone, steps }
}

test('each line changes its own quantity, also after another has gone', async () => {
  const { steps, shell } = await openBasket('iara')
  fireEvent.press(screen.getByLabelText(/^1 un/))
  const remove = await screen.findByText('remover')
  fireEvent.press(remove)
  fireEvent.press(remove)
  await waitFor(() => expect(screen.queryByText(/Smart TV/)).not.toBeOnTheScreen())
  expect(screen.queryByText('remover')).toBeNull()

  fireEvent.press(screen.getByLabelText(/^2 un/))
  fireEvent.press(await screen.findByText('3 unidades'))
  await screen.findByLabelText(/^3 un/)
  expect(await steps()).toEqual([
    ['REMOVE_PRODUCT', { lineId: 'l1' }],
    ['CHANGE_QUANTITY', { lineId: 'l2', quantity: 3 }],
  ])
  expect(shell.calls).toContainEqual(expect.objectContaining({ operation: 'notifyProductRemoved' }))
})

test('a service is ticked at once, and the order costs more', async () => {
  const { steps } = await openBasket('iara')
  const total = () => screen.getAllByText(/^R\$ [\d.]+,\d\d$/).at(-1)?.props.children as string
  const before = total()
  fireEvent.press(screen.getByText('Serviços e garantias disponíveis'))
  const box = await screen.findByRole('checkbox', { name: /24 meses/ })
  fireEvent.press(box)
  expect(box).toBeChecked()
  await waitFor(() => expect(total()).not.toBe(before))
  expect(box).toBeChecked()
  const service = { lineId: 'l1', serviceId: 'GARANTIA_ESTENDIDA', serviceOptionId: '2_ANOS' }
  expect(await steps()).toEqual([['ADD_SERVICE', expect.objectContaining(service)]])
})

test('a service that is ticked and unticked while the session is slow stays off', async () => {
  const { holdBackEnd, steps } = await openBasket('iara')
  const answer = holdBackEnd('/session/action')
  fireEvent.press(screen.getByText('Serviços e garantias disponíveis'))
  const box = await screen.findByRole('checkbox', { name: /24 meses/ })
  fireEvent.press(box)
  await waitFor(async () => expect(await steps()).toHaveLength(1))
  fireEvent.press(box)
  answer()
  await waitFor(() => expect(queryCache().isMutating()).toBe(0))
  expect(box).not.toBeChecked()
  expect((await steps()).map(([type]) => type)).toEqual(['ADD_SERVICE', 'REMOVE_SERVICE'])
})

test('a service that is paid for shows and can be removed, even if the app does not know it', async () => {
  await openBasket('diego')
  fireEvent.press(screen.getAllByText('Serviços e garantias disponíveis')[1]!)
  const cleaning = await screen.findByRole('checkbox', { name: 'Limpeza estofado' })
  expect(cleaning).toBeChecked()
  fireEvent.press(cleaning)
  await waitFor(() => expect(cleaning).not.toBeOnTheScreen())
})

test('two presses open the checkout once, with the cookies of the back end', async () => {
  const { shell } = await openBasket('iara')
  const buy = await screen.findByLabelText('Comprar')
  fireEvent.press(buy)
  fireEvent.press(buy)
  const handOvers = shell.calls.filter(({ operation }) => operation === 'proceedToCheckout')
  expect(handOvers).toHaveLength(1)
  expect(JSON.stringify(handOvers)).toContain('freightOptionId')
})

test('two presses open a product once', async () => {
  const { shell } = await openBasket('iara')
  const book = screen.getByText(/^Livro/)
  fireEvent.press(book)
  fireEvent.press(book)
  await waitFor(() => expect(shell.links).toHaveLength(1))
})

test('a wallet that fails leads to the checkout', async () => {
  const { shell, breakBackEnd } = await openBasket('iara')
  passASecond()
  await breakBackEnd({ match: '/session/action', status: 500 })
  fireEvent.press(await screen.findByLabelText('Comprar com Ivu'))
  await waitFor(() => expect(shell.calls.map(({ operation }) => operation)).toContain('proceedToCheckout'))
})

test('the open drawer shows the parts of the total, with a link to the choice of delivery', async () => {
  const { steps } = await openBasket('iara')
  expect(screen.queryByText('frete')).toBeNull()
  fireEvent.press(screen.getByLabelText('Resumo do pedido'))
  screen.getByText('3 produtos')
  screen.getByText('no boleto')
  fireEvent.press(screen.getByLabelText('editar frete'))
  await waitFor(async () => expect(await steps()).toEqual([['GO_TO_DELIVERY', {}]]))
  expect(getCurrentRoute()).toBe('SELECTED_FREIGHT')
})

/** Opens the coupon's screen, and returns a function that applies a code there. */
function goToCoupon() {
  fireEvent.press(screen.getByLabelText('Resumo do pedido'))
  fireEvent.press(screen.getByLabelText('aplicar possui cupom?'))
  return async (code: string) => {
    fireEvent.changeText(await screen.findByPlaceholderText('Cupom'), code)
    fireEvent.press(screen.getByLabelText('Aplicar'))
  }
}

test('a coupon is refused, applied and removed', async () => {
  await openBasket('iara')
  const type = goToCoupon()
  await type('nada')
  await screen.findByText('* Não foi possível adicionar seu vale/cupom.')
  await type('bemvindo5')
  fireEvent.press(await screen.findByText('Remover'))
  await waitFor(() => expect(screen.queryByText('Remover')).not.toBeOnTheScreen())
})

test('a coupon is not called invalid because its request failed', async () => {
  jest.spyOn(console, 'warn').mockImplementation()
  const tell = jest.spyOn(ToastAndroid, 'show').mockImplementation()
  const { breakBackEnd } = await openBasket('iara')
  const type = goToCoupon()
  await screen.findByPlaceholderText('Cupom')
  await waitFor(() => expect(queryCache().isMutating()).toBe(0))
  await breakBackEnd({ match: '/session/action', status: 503 })
  await type('bemvindo5')
  await waitFor(() => expect(tell.mock.lastCall?.[0]).toBe('Não deu certo. Tente novamente.'))
  expect(screen.queryByText('* Não foi possível adicionar seu vale/cupom.')).toBeNull()
})

test('a coupon that is typed before the session answers is applied, even if the first request fails', async () => {
  const { breakBackEnd, holdBackEnd, steps } = await openBasket('iara')
  await breakBackEnd({ match: '/session/action', status: 500, times: 1 })
  const answer = holdBackEnd('/session/action')
  const type = goToCoupon()
  await type('bemvindo5')
  answer()
  await screen.findByText('Remover')
  expect(screen.getByPlaceholderText('Cupom').props.value).toBe('bemvindo5')
  expect(await steps()).toEqual([
    ['GO_TO_COUPON', {}],
    ['GO_TO_COUPON', {}],
    ['APPLY_COUPON', { couponId: 'bemvindo5' }],
  ])
})
