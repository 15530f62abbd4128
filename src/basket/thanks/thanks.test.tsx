/*
 * Covers the wording of delivery times and the whole confirmation page. The page tests put a
 * session response into the real basket store and draw ThanksScreen, so they exercise
 * getThanksInfo and the views together.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native'
import { openBasketStore } from '../../../testing/basketStore'
import { playIPhone } from '../../../testing/playIPhone'
import { basketStore } from '../store/basketStore'
import { actionCreators } from '../store/paymentDomain'
import { initializeLocaleService } from '../texts/getLocale'
import { BasketThemeProvider } from '../theme/BasketThemeProvider'
import { createFreightBusinessDaysMessage } from './thanksInfo'
import { ThanksScreen } from './ThanksScreen'

// The cases are a true range, equal bounds, the singular, and no bounds at all, which gives the
// error text.
test.each([
  [3, 7, 'de 3 à 7 dias úteis'],
  [5, 5, 'até 5 dias úteis'],
  [0, 1, 'até 1 dia útil'],
  [0, 0, 'algum erro ocorreu'],
])('from %d to %d business days', (lower, upper, text) => {
  expect(createFreightBusinessDaysMessage(lower, upper, 'até ')).toBe(text)
})

/**
 * The entries have the form of the session's response: each has a rel and its payload. Leaving one
 * out tests the page without that part.
 */
function openThanks(data: { rel: string; payload: unknown }[]) {
  const phone = openBasketStore({ customer: 'ana' })
  initializeLocaleService('pilo')
  // Dispatched before drawing, so that the first render already finds the order.
  basketStore.dispatch(actionCreators.BFF.createFulfilledAction({ data }))
  phone.draw(
    <BasketThemeProvider brand="pilo">
      <ThanksScreen />
    </BasketThemeProvider>,
  )
  return phone
}

test('shows a placed order with its address, costs and payment methods', async () => {
  const minhaContaDeeplink = 'pilo://minha-conta'
  const { shell } = openThanks([
    {
      rel: 'header',
      payload: {
        orderId: '2098',
        actions: [
          { rel: 'copy-barcode-action' },
          { rel: 'follow-order-action', payload: { minhaContaDeeplink } },
        ],
      },
    },
    {
      rel: 'deliveryAddress',
      payload: { address: 'Rua A', number: '1', city: 'Santos', state: 'SP', zipCode: '11010000' },
    },
    { rel: 'summary', payload: { total: 90, freight: { price: 0 }, discounts: [{ id: 'NEW', price: 10 }] } },
    {
      rel: 'payment-methods',
      payload: [
        { rel: 'CREDIT_CARD', payload: { amount: 60, installmentQuantity: 2, installmentAmount: 30 } },
        { rel: 'VOUCHER', payload: { amount: 30, name: 'Vale-troca', leftAmount: 5 } },
      ],
    },
  ])
  // The address has no neighbourhood, so its middle line is dropped. Freight at 0 reads 'Grátis',
  // and the discount shows its amount although its id has no name.
  for (const text of ['2098', 'Rua A, 1\nSantos - SP / 11010-000', 'Grátis', '- R$ 10,00', 'R$ 90,00'])
    expect(screen.getByText(text)).toBeOnTheScreen()
  for (const text of ['Valor pago: R$ 60,00', '2x s/ juros de R$ 30,00', 'valor restante: R$ 5,00'])
    expect(screen.getByText(text)).toBeOnTheScreen()
  // The copy action came without a barcode, so its button must be missing.
  expect(screen.queryByText('copiar código de barras')).toBeNull()
  fireEvent.press(screen.getByText('acompanhar pedido'))
  // The link is opened asynchronously, hence the wait.
  await waitFor(() => expect(shell.links).toContain(minhaContaDeeplink))
})

test.each([
  [667, 5],
  [844, 0],
])('on an iPhone %d points high the close button has a margin of %d below the status bar', (height, top) => {
  playIPhone()
  const size = jest.requireActual<{ screenHeight: () => number }>('../../platform/screenSize')
  // The height has to be mocked before the page is drawn, because the margin is chosen during
  // rendering. ThanksHeader passes 10, 5 and 0 to byPhone; these heights expect the second and the
  // third.
  jest.spyOn(size, 'screenHeight').mockReturnValue(height)
  openThanks([{ rel: 'header', payload: { orderId: '2098' } }])
  expect(screen.getByLabelText('Fechar')).toHaveStyle({ marginTop: top })
  jest.restoreAllMocks()
})
