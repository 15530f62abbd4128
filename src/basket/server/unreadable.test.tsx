/*
 * Opens the basket on a simulated phone whose back end gives damaged answers, and checks what the
 * customer still sees. The fixtures are sound components, and each case spoils or drops one part
 * of them. The first group expects the remaining parts to be drawn, the second a retry that works
 * once the answer is good again.
 */
import { fireEvent, screen } from '@testing-library/react-native'
import { startPhone } from '../../../testing/phone'
import { queryCache } from '../session/queryCache'

// The cache outlives a single test, so without this an answer from an earlier case could be drawn
// in the next.
beforeEach(() => queryCache().clear())

/**
 * The extra fields are spread last, so a case can replace any default, the name or pricing
 * included.
 */
const line = (name: string, more?: object) => ({
  rel: 'product',
  behaviour: 'VISIBLE',
  payload: { id: name, name, quantity: 1, maxQuantity: 3, pricing: { from: 10, to: 10 }, ...more },
})
/**
 * Sent as bare digits, while the cases look for the formatted "01310-100".
 */
const delivery = { rel: 'delivery', behaviour: 'ZIPCODE', payload: { zipCode: '01310100' } }
const products = { rel: 'product-list', payload: [line('Livro'), line('Vaso')] }
/**
 * The figures fit the two lines above: 10 + 10 = 20, with a quantity of 2.
 */
const summary = {
  rel: 'summary',
  behaviour: 'VISIBLE',
  payload: { payment: { totalWithInstallment: 20 }, products: { total: 20, quantity: 2 } },
}

/**
 * Its toString is no function, so turning it into text throws, and React can't draw a plain object
 * either. Code that lets it through to the screen fails the case.
 */
const unreadable = { toString: 'nothing that can be drawn' }
const warranty = { id: 'GARANTIA_ESTENDIDA', optionId: '2_ANOS' }
/**
 * The fields are present but null, which a default in destructuring wouldn't replace, as that
 * covers undefined only.
 */
const nothing = {
  ...{ tags: null, actions: null, productDiffs: null, availableServices: null },
  ...{ pricing: null, delivery: null, maxQuantity: null },
}

// Each case lists the texts that must survive the damage. With freight visible but no total, for
// example, the label "frete" must stay, though there is no amount to put beside it.
test.each<[name: string, components: unknown, texts: string[]]>([
  ['with an unknown component', [{ rel: 'game' }, delivery, null, products, summary], ['01310-100', 'Vaso']],
  [
    'whose delivery is garbled',
    [{ ...delivery, behaviour: 'ADDRESS', payload: { address: { address: unreadable } } }, products, summary],
    ['Livro', 'Vaso', 'total do pedido'],
  ],
  [
    'with a garbled line',
    [delivery, { ...products, payload: [null, line('Livro', { name: unreadable }), line('Vaso')] }, summary],
    ['01310-100', 'Vaso', 'total do pedido'],
  ],
  [
    'with a line in which most fields are missing',
    [delivery, { ...products, payload: [line('Livro', nothing), line('Vaso')] }, summary],
    ['Livro', 'Vaso'],
  ],
  [
    'whose lines are no list',
    [delivery, { ...products, payload: {} }, summary],
    ['01310-100', 'total do pedido'],
  ],
  [
    'whose costs are garbled',
    [delivery, products, { ...summary, payload: { previews: 'nenhum' } }],
    ['01310-100', 'Livro', 'Vaso', 'Continuar'],
  ],
  [
    'whose costs are left out',
    [
      delivery,
      { ...products, payload: [line('Vaso', { pricing: {}, availableServices: [warranty] })] },
      {
        ...summary,
        payload: { freight: { behaviour: 'VISIBLE' }, previews: [{ paymentOptionId: 'BOLETO' }] },
      },
    ],
    ['frete', 'Vaso'],
  ],
  [
    'whose record for analytics is garbled',
    [delivery, products, summary, { rel: 'metrics', payload: { cart: { lines: {} } } }],
    ['01310-100', 'Vaso', 'total do pedido'],
  ],
  ['whose costs are missing', [delivery, products, { ...summary, payload: null }], ['Vaso', 'Continuar']],
])('a basket %s shows all the rest', async (_name, components, texts) => {
  jest.spyOn(console, 'warn').mockImplementation()
  jest.spyOn(console, 'error').mockImplementation()
  const { open, breakBackEnd } = startPhone({ brand: 'teka' })
  const body = { screen: 'BASKET', meta: { customerToken: '' }, components }
  // The damaged answer is set before the screen opens, so that the first load gets it.
  await breakBackEnd({ match: '/session/create', body })
  open('Basket')
  // Each search waits for its text and fails if it is missing or appears twice. The check for free
  // prices comes after the loop, when the basket has been drawn; earlier it would pass on a blank
  // screen.
  for (const text of texts) expect(await screen.findByText(text)).toBeOnTheScreen()
  // Missing prices don't show as free.
  expect(screen.queryByText(/R\$ 0,00|grátis/i)).toBeNull()
})

// The first answer has sound components but a number for a screen; the second names the screen but
// has no list of components.
test.each<[name: string, answer: object]>([
  ['names no screen of the app', { screen: 7, components: [delivery, products, summary] }],
  ['describes nothing', { screen: 'BASKET', components: 'nenhum' }],
])('a session that %s offers a retry', async (_name, answer) => {
  jest.spyOn(console, 'warn').mockImplementation()
  const { open, breakBackEnd } = startPhone({ brand: 'teka' })
  // The case's answer is spread last, next to a valid meta, so only the screen or the components
  // are at fault.
  await breakBackEnd({ match: '/session/', body: { meta: { customerToken: '' }, ...answer } })
  open('Basket')
  const again = await screen.findByText(/tentar novamente/i)
  const body = { screen: 'BASKET', meta: { customerToken: '' }, components: [delivery, products, summary] }
  // The good answer must be in place before the press, as the retry asks the back end again.
  // Seeing "Vaso" then proves that the failure wasn't kept.
  await breakBackEnd({ match: '/session/', body })
  fireEvent.press(again)
  expect(await screen.findByText('Vaso')).toBeOnTheScreen()
})
