import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { openBasketStore } from '../../../testing/basketStore'
import { basketStore } from '../store/basketStore'
import { actionCreators } from '../store/paymentDomain'
import { createInstallmentSelectionAction } from '../store/payment'
import type { PaymentAnswer } from '../store/records'
import { initializeLocaleService } from '../texts/getLocale'
import { BasketThemeProvider } from '../theme/BasketThemeProvider'
import { PaymentModal } from './PaymentModal'

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation())
afterEach(() => jest.restoreAllMocks())

const step: PaymentAnswer = {
  meta: { cartId: 'cart' },
  data: [
    { rel: 'credit-card', payload: { savedCardId: 'c1', lastNumbers: '4021', securityCodeLength: 3 } },
    { rel: 'installments', payload: [{ quantity: 3, value: 40, total: 120 }] },
    { rel: 'summary', payload: [{ installmentQuantity: 3, details: { freightPrice: 0, total: 120 } }] },
  ],
}

function openDialog(reply: object) {
  const phone = openBasketStore({ customer: 'ana', settings: { enablePayment: true } })
  initializeLocaleService('pilo')
  basketStore.dispatch(actionCreators.BFF.createFulfilledAction(step))
  basketStore.dispatch(createInstallmentSelectionAction(3))
  void phone.breakBackEnd({ match: '/session/action', ...reply })
  const { unmount } = phone.draw(
    <BasketThemeProvider brand="pilo">
      <PaymentModal />
    </BasketThemeProvider>,
  )
  return { ...phone, unmount }
}
const buy = () => fireEvent.press(screen.getByLabelText('efetuar compra'))
const typeCode = (code: string) => fireEvent.changeText(screen.getByLabelText('CVV'), code)
const paymentDomain = () => basketStore.getState().paymentDomain

test('an order needs the complete security code, which is removed afterwards', async () => {
  const { requests, unmount } = openDialog({ body: { current: 'ORDER_PLACED', data: [] } })
  typeCode('12')
  buy()
  expect(screen.getByText('Preenchimento do CVV é obrigatório')).toBeOnTheScreen()
  expect(await requests()).toEqual([])

  typeCode('123')
  expect(screen.queryByText('Preenchimento do CVV é obrigatório')).toBeNull()
  // Both presses come before the next render.
  act(() => {
    buy()
    buy()
  })
  await waitFor(() => expect(paymentDomain().data?.current).toBe('ORDER_PLACED'))
  const payload = { installmentQuantity: 3, securityCode: '123', savedCardId: 'c1', amount: 120 }
  expect((await requests()).map(({ body }) => body)).toEqual([
    { type: 'PLACE_ORDER', meta: { cartId: 'cart' }, payload },
  ])
  unmount()
  expect(basketStore.getState().payment.securityCode).toBe('')
})

test('the dialog can open before the session is at its payment step, and then sends no order', async () => {
  const { requests } = openDialog({ status: 500 })
  const basket = { components: [{ rel: 'summary', payload: { products: { total: 120 } } }] }
  act(() => void basketStore.dispatch(actionCreators.BFF.createFulfilledAction(basket)))
  typeCode('123')
  buy()
  expect(screen.queryByText(/^final/)).toBeNull()
  expect(await requests()).toEqual([])
})

test('a refused card shows an error', async () => {
  openDialog({ body: { data: [...step.data!, { rel: 'checkoutError', payload: 'PRE_AUTH_ERROR' }] } })
  typeCode('123')
  buy()
  expect(await screen.findByText('Erro ao realizar pagamento. Revise os dados abaixo.')).toBeOnTheScreen()
})

test("if the order can't be placed, the shell's checkout opens", async () => {
  const { shell } = openDialog({ status: 500 })
  typeCode('123')
  buy()
  await waitFor(() => expect(shell.calls.map(({ operation }) => operation)).toContain('proceedToCheckout'))
  expect(paymentDomain().status).toBe('FAILED')
})
