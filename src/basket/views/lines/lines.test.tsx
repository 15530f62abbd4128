/*
 * Tests the cart's lines through `BasketProductList`, so that the list, the rows and their
 * contents are exercised together. `Basket` renders the list with one phone and keeps the open
 * dialog in its state; the callbacks report to the shared mock `told`. Each test overrides the
 * fields or props it is about, presses what a customer would press, and checks the texts or the
 * reported calls.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { useState, type ReactNode } from 'react'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { initializeLocaleService } from '../../texts/getLocale'
import { BasketThemeProvider } from '../../theme/BasketThemeProvider'
import type { BasketLineView } from './BasketLineView'
import { BasketProductList, type BasketProductListProps } from './BasketProductList'

/**
 * A product that can be bought, with a reduced price and the quantities 0 to 2. Tests copy it and
 * change single fields.
 */
const phone: BasketLineView = {
  lineId: 'l1',
  productId: 'p1',
  productSku: 's1',
  productName: 'Smartphone Orvik',
  productType: 'PHYSICAL',
  image: '',
  sellerName: 'Casa Aurora',
  deliveredBy: null,
  originalPrice: 200,
  salesPrice: 179.9,
  quantity: 1,
  quantityOptions: [
    { quantity: 0, quantityMessage: 'remover' },
    { quantity: 1, quantityMessage: '1 unidade' },
    { quantity: 2, quantityMessage: '2 unidades' },
  ],
  services: [],
  condition: 'USED',
  isPrime: false,
  freightTimeMessage: 'até 3 dias úteis',
  warnings: [],
  isPresale: false,
  productDiffs: [],
  isGiftProduct: false,
}

const told = jest.fn()
/**
 * Matches the callbacks that take the line's id first and the value later, and records both
 * together with a name for the action.
 */
const tell = (what: string) => (lineId: string) => (value: unknown) => told(what, lineId, value)

/**
 * The props in `list` are spread last, so a test can replace any default, also the callbacks.
 */
function Basket(list: Partial<BasketProductListProps>) {
  const [dialog, setDialog] = useState<ReactNode>()
  return (
    <BasketThemeProvider brand="pilo">
      <GestureHandlerRootView>
        <BasketProductList
          lines={[phone]}
          brand="pilo"
          modalProps={{ showModal: setDialog, hideModal: () => setDialog(null) }}
          onChangeQuantity={tell('quantity')}
          onRemoveService={tell('service')}
          onRemove={(lineId) => told('remove', lineId)}
          onFavorite={(lineId, sku) => told('favourite', lineId, sku)}
          {...list}
        />
        {dialog}
      </GestureHandlerRootView>
    </BasketThemeProvider>
  )
}

// The mock and the locale outlive a test. Without this, earlier calls would count, and the test
// that switches to vrun would change the texts for those after it.
beforeEach(() => {
  jest.useFakeTimers()
  initializeLocaleService('pilo')
  told.mockClear()
})
/**
 * Moves the fake clock on by 1000 inside `act`, so that work delayed by a press is done and React
 * has rendered the result.
 */
const wait = () => act(() => jest.advanceTimersByTime(1000))
/**
 * `queryByText` throws if several elements match, so this suits texts that appear at most once.
 */
const shown = (text: string | RegExp) => screen.queryByText(text) !== null

test('a quantity is chosen for its own line, also after the line above has gone', () => {
  // The second line differs in quantity, so that "2 un." finds it. It moves from index 1 to index
  // 0 when the first one goes.
  const second = { ...phone, lineId: 'l2', quantity: 2 }
  render(<Basket lines={[phone, second]} />)
  screen.rerender(<Basket lines={[second]} />)
  fireEvent.press(screen.getByText('2 un.'))
  wait()
  fireEvent.press(screen.getByText('1 unidade'))
  wait()
  expect(told).toHaveBeenCalledWith('quantity', 'l2', 1)
  // The choices are gone, so choosing has also closed the dialog.
  expect(shown('1 unidade')).toBe(false)
})

test.each([
  ['a gift', { isGiftProduct: true }],
  ['a product without quantities to choose from', { quantityOptions: [] }],
])('the quantity of %s can’t be changed', (_case, line) => {
  render(<Basket lines={[{ ...phone, ...line }]} />)
  fireEvent.press(screen.getByText('1 un.'))
  wait()
  // The dialog's title is missing, so the press opened nothing.
  expect(shown('Quantidade')).toBe(false)
})

test.each([
  ['its delivery time', {}, {}, 'entrega: até 3 dias úteis'],
  ['when it is sent by e-mail', { productType: 'VIRTUAL' }, {}, 'entrega: após aprovação do pagamento'],
  ['no delivery time if it is picked up', {}, { isPickUpInStore: true }, undefined],
  ['no delivery time if that is unknown', { freightTimeMessage: '' }, {}, undefined],
])('a line shows %s', (_case, line, list, text) => {
  render(<Basket lines={[{ ...phone, ...line }]} {...list} />)
  // Without a match the optional chaining gives undefined, which is what the last two cases
  // expect. With one, the whole text has to be equal, not just a part.
  expect(screen.queryByText(/entrega:/)?.props.children).toBe(text)
})

test.each([
  ['pilo', 1],
  ['vrun', 2],
] as const)("the name of a subscriber's product makes room for the mark that %s has", (brand, lines) => {
  // Replaces the locale from `beforeEach`. The theme stays that of pilo, since the mark comes from
  // the locale's icons.
  initializeLocaleService(brand)
  render(<Basket lines={[{ ...phone, isPrime: true }]} />)
  expect(screen.getByText(phone.productName)).toHaveProp('numberOfLines', lines)
})

test('services show by name, an unknown one by its code, and are removed from their line', () => {
  // Both services cost the same, so the search for the price below has to find two rows.
  const service = (id: string, optionId: string) => ({ id, optionId, productSku: 's9', price: 99.9 })
  const services = [service('GARANTIA_ESTENDIDA', '2_ANOS'), service('GRAVURA', 'DEFAULT')]
  render(<Basket lines={[{ ...phone, services }]} />)
  expect(screen.getAllByText(/\+ R\$ 99,90/)).toHaveLength(2)
  expect(shown('Gravura')).toBe(true)
  fireEvent.press(screen.getByLabelText('Remover 24 meses de garantia'))
  // The callback gets the complete service, not just its id, along with the id of the line.
  expect(told).toHaveBeenCalledWith('service', 'l1', services[0])
})

test('a sold-out product can be removed, and saved by a customer who is logged in', () => {
  const soldOut = { ...phone, quantity: 0 }
  render(<Basket lines={[soldOut]} />)
  expect(shown('Mover para favoritos')).toBe(false)
  // The same line is rendered again with `isLogged`, the one thing that adds the button for
  // favourites.
  screen.rerender(<Basket lines={[soldOut]} isLogged />)
  fireEvent.press(screen.getByText('Mover para favoritos'))
  expect(told).toHaveBeenCalledWith('favourite', 'l1', 's1')
  fireEvent.press(screen.getByText('Remover do carrinho'))
  expect(told).toHaveBeenCalledWith('remove', 'l1')
})

test('the accessible names of a line’s buttons contain the product', () => {
  // One line of each kind, with different ids and names, so that each button can be told apart by
  // its product.
  const soldOut = { ...phone, lineId: 'l2', productName: 'Monitor Visara', quantity: 0 }
  render(<Basket lines={[phone, soldOut]} isLogged />)
  const names = ['1 un., alterar quantidade: Smartphone Orvik', 'Remover do carrinho: Monitor Visara']
  for (const name of names) expect(screen.getByRole('button', { name })).toBeTruthy()
})

test('a line ignores further presses until the basket has answered', async () => {
  // Holds the promise's `resolve` once `remove` has been called, so the test decides when the
  // basket answers.
  let answer = () => {}
  const remove = jest.fn(() => new Promise<void>((resolve) => (answer = resolve)))
  render(<Basket lines={[{ ...phone, quantity: 0 }]} onRemove={remove} />)
  const press = () => fireEvent.press(screen.getByText('Remover do carrinho'))
  press()
  // Comes while the first promise is still open, so it must not reach `remove`.
  press()
  expect(remove).toHaveBeenCalledTimes(1)
  // The asynchronous `act` lets the code waiting for the promise run and the line render again
  // before the next press.
  await act(async () => answer())
  press()
  expect(remove).toHaveBeenCalledTimes(2)
})

test('the former price shows if that is enabled and the price differs', () => {
  render(<Basket enableProgressiveDiscount />)
  expect(shown('R$ 200,00')).toBe(true)
  screen.rerender(<Basket enableProgressiveDiscount lines={[{ ...phone, originalPrice: 179.9 }]} />)
  // The price to pay is the one match; a former price of the same amount would be a second.
  expect(screen.getAllByText('R$ 179,90')).toHaveLength(1)
  // Back to 200 against 179.9 but without the flag, so the difference alone doesn't show the
  // former price.
  screen.rerender(<Basket />)
  expect(shown('R$ 200,00')).toBe(false)
})
