/*
 * Covers the texts of the payment methods, the tabs of the installments screen and the modal for
 * an order through the wallet. The texts come from plain functions and are flattened to strings by
 * `read`. The other tests draw a section with `drawSection`, which returns the page's store and a
 * way to make the back end fail.
 */
import { act, fireEvent, screen, waitFor, waitForElementToBeRemoved } from '@testing-library/react-native'
import { drawSection } from '../../../testing/productSection'
import { whateverComes } from '../store/calls/ask'
import { showModal } from '../store/page/modal'
import { ModalHost } from '../page/ModalHost'
import { postIvuOrder } from './wallet/postIvuOrder'
import { InstallmentsScreen } from './InstallmentsScreen'
import { bankSlipWords, interestNote, pixWords, planWords, walletWords } from './planTexts'

/**
 * Styled pieces give their text, undefined or false ones give nothing, and missing words become an
 * empty string.
 */
const read = (words: ReturnType<typeof planWords> = []) =>
  words.map((piece) => (typeof piece === 'object' ? piece.text : piece || '')).join('')

test('the texts of each payment method', () => {
  const plan = { quantity: 10, value: 109.9, total: 1099, interestRate: 1.99, annualCET: 26.68 }
  expect(read(planWords(plan))).toBe('R$ 1.099,00 em 10x de R$ 109,90 com juros de 1.99%')
  expect(read(planWords({ ...plan, interestRate: 0 }))).toMatch(/ sem juros$/)
  expect(interestNote([plan], true)).toBe(
    'Taxa nominal de juros de 1.99% + IOF a.m. - CET máximo de 26.68% a.a.',
  )
  expect(interestNote([plan], false)).toMatch(/^Para financiamento com juros de 1.99% a.m./)
  expect(interestNote([], false)).toBeUndefined()
  expect(read(bankSlipWords({ price: 950, discount: { rate: 5 } }))).toBe(
    'R$ 950,00 no boleto bancário 5% de desconto',
  )
  // The limit is one real: 0.99 gives no words at all, exactly 1 is advertised.
  const wallet = (value: number) =>
    walletWords({ id: 'a', salesPrice: 50, paymentOptions: { BPAY: { cashback: { value } } } })
  expect([wallet(0.99), read(wallet(1))]).toEqual([undefined, 'R$ 50,00 com Ivu e receba R$ 1,00 de volta'])
  expect(read(pixWords({ quantity: 1, value: 90, cashback: { rate: 2, value: 1.8 } }))).toBe(
    'R$ 90,00 com Pix no app da Ivu e receba R$ 1,80 (2% de volta)',
  )
})

// The names in `more` surround the wallet's tab: the first goes before it, the rest after it. An
// empty list thus leaves three tabs.
test.each([
  ['an online offer', 'plain', ['Boleto', 'Pix']],
  ['an offer of the stores', 'storesOnly', []],
] as const)('%s has its tabs', async (_case, kind, more) => {
  // Drawn with no content, just to read the product's offers from the store. That tree is
  // unmounted before the screen is drawn with the offer as its parameter.
  const { page, id } = await drawSection(kind, () => null, { feature: { pix: 'true' } })
  const choice = page.getState().choices.get(id)
  screen.unmount()
  // Falls back to the pick-up store's offer where there is no main one.
  const offer = choice?.mainOffer ?? choice?.pickUpStoreMainOffer
  await drawSection(kind, () => <InstallmentsScreen params={{ offer }} />, { feature: { pix: 'true' } })
  const headings = screen.getAllByRole('tab').map((tab) => tab.props.id as string)
  expect(headings).toEqual(
    ['Cartão Pilostra', 'Cartão de Crédito', ...more.slice(0, 1), 'Ivu', ...more.slice(1)].map(
      (name) => `${name}-tab`,
    ),
  )
})

test('the wallet’s app opens the order, and a failed or empty order shows an error', async () => {
  const { page, shell, breakBackEnd } = await drawSection('plain', () => <ModalHost />, { customer: 'ana' })
  // Runs inside `act`, so that React has applied the updates before the button is looked for.
  await act(async () => {
    page.dispatch(showModal('order-ivu'))
    await page.dispatch(postIvuOrder())
  })
  fireEvent.press(await screen.findByText('JÁ TENHO O APP, QUERO PAGAR'))
  // The press must take the button off the screen and open a link. Both are awaited, as neither
  // needs to happen at once.
  await waitForElementToBeRemoved(() => screen.queryByText('JÁ TENHO O APP, QUERO PAGAR'))
  await waitFor(() => expect(shell.links.at(-1)).toMatch(/^https:\/\/carteira\.example\/pagar\//))

  // One round has a server error, the other an answer with nothing but a `checkoutId`; both must
  // end in the same message.
  for (const fault of [{ status: 500 }, { body: { checkoutId: 'ivu-1' } }]) {
    await breakBackEnd({ match: 'wallet/order', times: 1, ...fault })
    await act(async () => {
      // Here the order is posted before the modal is shown, the reverse of the successful case, so
      // the modal has to report a failure that already happened.
      await whateverComes(page.dispatch(postIvuOrder()))
      page.dispatch(showModal('order-ivu'))
    })
    expect(await screen.findByText('Erro ao carregar')).toBeTruthy()
  }
})
