import { waitFor } from '@testing-library/react-native'
import { openBasketStore } from '../../../testing/basketStore'
import { passASecond } from '../../../testing/passASecond'
import { loadAppDomain } from '../services/loadAppDomain'
import { createAppSessionStateless } from '../session/createSession'
import { queryCache, queryKeys } from '../session/queryCache'
import { basketStore } from '../store/basketStore'
import { actionCreators } from '../store/paymentDomain'
import { getPaymentMethodCard } from './paymentSelectors'
import { proceedToPayment, proceedToWallet } from './proceed'

beforeEach(() => {
  jest.spyOn(console, 'warn').mockImplementation()
  passASecond()
})
afterEach(() => jest.restoreAllMocks())

/** Opens Ana's basket, with a session that has a payment of its own. */
async function openSession(settings: object = {}) {
  const phone = openBasketStore({
    customer: 'ana',
    settings: { enableBFF: true, enablePayment: true, timeoutToEnableBuyButton: 50, ...settings },
  })
  await phone.shell.addToCart({ sku: '129200300' })
  await loadAppDomain()
  queryCache().setQueryData(queryKeys.config, basketStore.getState().config)
  basketStore.dispatch(actionCreators.BFF.createFulfilledAction(await createAppSessionStateless()))
  const checkouts = () => phone.shell.calls.filter(({ operation }) => operation === 'proceedToCheckout')
  return { ...phone, checkouts }
}
const isBusy = () => basketStore.getState().continueButton.isUserProceedingToCheckout

test('a session with a payment of its own offers the card that the customer used before', async () => {
  const { checkouts } = await openSession()
  await proceedToPayment()
  expect(isBusy()).toBe(true)
  await waitFor(() => expect(getPaymentMethodCard(basketStore.getState()).lastNumbers).toBe('4821'))
  await waitFor(() => expect(isBusy()).toBe(false))
  expect(checkouts()).toHaveLength(0)
})

test.each([
  ['the brand has no payment of its own', { enablePayment: false }, '/none'],
  ['there is no session', { enableBFF: false }, '/none'],
  ['the session fails', {}, '/session/action'],
])("the shell's checkout opens if %s", async (_case, settings, match) => {
  const { breakBackEnd, checkouts } = await openSession(settings)
  await breakBackEnd({ match, status: 500 })
  await proceedToPayment()
  await waitFor(() => expect(checkouts()).toHaveLength(1))
  await waitFor(() => expect(isBusy()).toBe(false))
})

test('the wallet opens with the order, else the checkout does', async () => {
  const { breakBackEnd, checkouts, shell } = await openSession()
  await proceedToWallet()
  expect(shell.links.at(-1)).toBe('https://carteira.example/pagar/carrinho-7001')
  expect(checkouts()).toHaveLength(0)
  await breakBackEnd({ match: '/session/action', body: { data: [] }, times: 1 })
  await proceedToWallet()
  await breakBackEnd({ match: '/session/action', status: 500 })
  passASecond()
  await proceedToWallet()
  expect(checkouts()).toHaveLength(2)
})
