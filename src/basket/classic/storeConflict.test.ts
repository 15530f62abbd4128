import { basketState } from '../../../testing/basketState'
import type { CartRecord } from '../store/records'
import {
  getOtherProducts,
  getPickUpInStoreConflictProducts,
  getShipFromStoreConflictProducts,
  shipFromStoreChoice,
} from './storeConflict'

test.each([
  ['in hours', false, 3, 'continuar com produto de entrega em até', '3 horas'],
  ['today', true, undefined, 'continuar com produto que você quer receber', 'hoje'],
  ['unknown', false, undefined, 'continuar com produto enviado pela loja', undefined],
])(
  'the label for keeping products that a store ships, with their delivery time %s',
  (_case, enableShipFromStoreToday, hours, label, emphasis) => {
    const state = basketState({
      config: { enableShipFromStoreToday },
      options: hours ? [{ id: 'EXPRESS', eta: { hours } }] : undefined,
    })
    expect(shipFromStoreChoice(state)).toEqual({ label, emphasis })
  },
)

const differentStores = {
  message: 'CART_DOES_NOT_SELL_TO_DIFFERENT_SELLERS_STOREID',
  pickUpInStoreLines: ['augusta', 'both', 'santana'],
}
const differentSenders = {
  message: 'CART_DOES_NOT_SELL_TO_DIFFERENT_SFS_SELLERID',
  shipFromStoreLines: ['sent', 'unmarked'],
}

test.each<[string, CartRecord['constraints'], string[][]]>([
  [
    'several stores',
    [differentStores],
    [['augusta', 'both'], ['santana'], ['sent'], ['sent', 'unmarked', 'online']],
  ],
  [
    'several senders',
    [differentSenders],
    [
      ['both', 'sent', 'unmarked'],
      ['augusta', 'both', 'santana', 'online'],
    ],
  ],
  [
    'both',
    [differentStores, differentSenders],
    [['augusta', 'both'], ['santana'], ['sent', 'unmarked'], ['online']],
  ],
])('the choices for a cart with %s', (_case, constraints, expected) => {
  const sfs = { additionalInfo: { SFS: 'true' } }
  const state = basketState({
    lines: [
      { id: 'augusta', storeId: '1' },
      { id: 'both', storeId: '1', ...sfs },
      { id: 'santana', storeId: '2' },
      { id: 'sent', ...sfs },
      { id: 'unmarked' },
      { id: 'online' },
    ],
  })
  state.basketDomain.cart.data!.constraints = constraints
  const choices = [
    ...getPickUpInStoreConflictProducts(state).map(({ products }) => products),
    getShipFromStoreConflictProducts(state),
    getOtherProducts(state),
  ]
  expect(choices.map((products) => products.map(({ lineId }) => lineId))).toEqual(expected)
})

test('two stores of one seller are two choices, each with its own name', () => {
  const inStore = (id: string, sellerStoreId: number) => ({ id, storeId: '1', product: { sellerStoreId } })
  const state = basketState({
    lines: [inStore('augusta', 502), inStore('santana', 504), inStore('both', 502)],
  })
  state.basketDomain.cart.data!.constraints = [differentStores]
  state.basketDomain.stores.data = [
    { id: '502', sellerId: 1, name: 'Loja Augusta' },
    { id: '504', sellerId: 1, name: 'Loja Santana' },
  ]
  const choices = getPickUpInStoreConflictProducts(state)
  expect(choices.map(({ name, products }) => [name, ...products.map(({ lineId }) => lineId)])).toEqual([
    ['Loja Augusta', 'augusta', 'both'],
    ['Loja Santana', 'santana'],
  ])
})
