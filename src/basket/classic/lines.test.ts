import { actionCreators } from '../store/basketDomain'
import { basketRootReducer } from '../store/basketStore'
import { configActionCreators } from '../store/config'
import type { CartLine } from '../store/records'
import { getQuantityOptions } from '../views/lines/quantityOptions'
import { extractLinesFromState } from './lines'
import { warningsOf } from './lineWarnings'

const line: CartLine = { id: 'l1', productSku: 's1' }

test.each([
  [
    'one that names it',
    [{ code: 'CANT_DELIVER_SOME_PRODUCTS', products: [{ sku: 's1' }] }],
    ['CANT_DELIVER'],
  ],
  ['one that names another', [{ code: 'CANT_DELIVER_SOME_PRODUCTS', products: [{ sku: 's2' }] }], []],
  ['one for every line', [{ code: 'DELIVER_AT_CORREIOS' }], ['DELIVER_AT_CORREIOS']],
  ['a post office for another', [{ code: 'DELIVER_AT_CORREIOS', products: [{ sku: 's2' }] }], []],
  [
    'two, in their order',
    [{ code: 'DELIVER_AT_CORREIOS' }, { code: 'CANT_DELIVER_SOME_PRODUCTS', products: [{ sku: 's1' }] }],
    ['CANT_DELIVER', 'DELIVER_AT_CORREIOS'],
  ],
])("a line has its delivery's warnings: %s", (_case, warnings, codes) => {
  expect(warningsOf(line, warnings)).toEqual(codes)
})

test.each<[string, Partial<CartLine>, object]>([
  ['new from abroad', { condition: 'NEW', crossborder: true }, { condition: 'INTERNATIONAL' }],
  ['used from abroad', { condition: 'USED', crossborder: true }, { condition: 'USED' }],
  [
    'one of several variations',
    {
      product: {
        diffs: [
          { type: 'Tamanho', value: 'M' },
          { type: 'Marca', value: 'Orvik' },
          { type: 'Voltagem', value: '' },
          { type: 'Cor', value: 'azul' },
        ],
      },
    },
    {
      productDiffs: [
        { type: 'cor', value: 'azul' },
        { type: 'tam', value: 'M' },
      ],
    },
  ],
  ['sold by the shop', {}, { sellerName: 'Pilostra', deliveredBy: null }],
  [
    'sold by a partner, delivered by the shop',
    { product: { store: { name: 'Casa Aurora', subscriptions: ['qarvEntregas'] } } },
    { sellerName: 'Casa Aurora', deliveredBy: 'Pilostra' },
  ],
  ['a gift, with gifts disabled', { additionalInfo: { giftTag: 'brinde' } }, { isGiftProduct: false }],
])('a product that is %s', (_case, own, shown) => {
  const actions = [
    configActionCreators.createFulfilledAction({ brand: 'pilo', brandName: 'Pilostra' }),
    actionCreators.CART.createFulfilledAction({ lines: [{ ...line, ...own }] }),
  ]
  const state = actions.reduce(basketRootReducer, basketRootReducer(undefined, { type: 'start' }))
  expect(extractLinesFromState(state)).toMatchObject([shown])
})

test('the quantities to choose from go from 0 to the maximum', () => {
  expect(getQuantityOptions(2).map(({ quantityMessage }) => quantityMessage)).toEqual([
    'remover',
    '1 unidade',
    '2 unidades',
  ])
  expect(getQuantityOptions(0)).toEqual([])
})
