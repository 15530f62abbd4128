import { startPhone } from '../../../../testing/phone'
import { readCart } from './startCart'
import { changeLine, type Change } from './changeLine'

const sellerId = '52931048000173'
/** Two kinds of coffee, and a chocolate that has just sold out. */
const [coffee, other, gone] = ['130400500', '130401000', '130410400']

/** A customer in front of a store's shelves, whose cart is as the back end has it. */
async function atStore(phone: ReturnType<typeof startPhone>, storeId = '501') {
  const store = { id: storeId, sellerId }
  return {
    take: async (change: Change, sku: string) => {
      const cart = (await readCart())!
      return changeLine(change, { cart, sku, store })
    },
    cart: async () =>
      ((await readCart())?.lines ?? []).map(({ product, quantity }) => [
        product?.sku,
        product?.sellerStoreId,
        quantity,
      ]),
    refuse: (match: string, body: object, status = 422) =>
      phone.breakBackEnd({ match, status, body, times: 1 }),
  }
}
const limit = (key: string, value: string) => ({ additionalInfo: [{ key, value }] })

test('a product is added, counted up and down, and taken out', async () => {
  const { take, cart } = await atStore(startPhone({ customer: 'ana' }))
  for (const [change, quantity] of [
    ['ADD', 1],
    ['INCREMENT', 2],
    ['DECREMENT', 1],
  ] as const) {
    const outcome = await take(change, coffee)
    expect(outcome).toMatchObject({ cart: { lines: [{ quantity }] } })
    expect(outcome).not.toHaveProperty('notice')
  }
  await take('DECREMENT', coffee)
  expect(await cart()).toEqual([])
})

test('a cart that writes numbers as texts, and texts as numbers, is read all the same', async () => {
  const phone = startPhone({ customer: 'ana' })
  const { take } = await atStore(phone)
  await take('ADD', coffee)
  const { id, lines } = (await readCart())!
  const product = { sku: Number(coffee), sellerStoreId: 501 }
  const line = { id: lines![0]!.id, storeId: sellerId, quantity: '1', maxQuantity: '30', product }
  await phone.breakBackEnd({ match: 'GET /cart/cart/', body: { id, lines: [line, { id: {} }] }, times: 1 })
  expect(await take('INCREMENT', coffee)).toMatchObject({ cart: { lines: [{ quantity: 2 }] } })
})

test('of what has sold out nothing stays in the cart', async () => {
  const { take, cart } = await atStore(startPhone({ customer: 'ana' }))
  expect(await take('ADD', gone)).toMatchObject({
    failure: 'EMPTY_STOCK_ERROR',
    notice: { message: 'produto indisponível nesta loja' },
  })
  expect(await cart()).toEqual([])
})

test("another store's line gives way; where this store's can't follow, the host learns that it is gone", async () => {
  const phone = startPhone({ customer: 'ana' })
  await (await atStore(phone, '502')).take('ADD', coffee)
  const here = await atStore(phone)
  expect(await here.take('ADD', coffee)).toMatchObject({ isMoved: true })
  expect(await here.cart()).toEqual([[coffee, '501', 1]])

  const there = await atStore(phone, '502')
  const putting = 'POST /cart/cart/carrinho-7001/line'
  // Of two faults, the one set last comes first.
  await there.refuse(putting, {}, 500)
  await there.refuse(putting, { additionalInfo: [] })
  expect(await there.take('ADD', coffee)).toMatchObject({
    cart: { lines: [] },
    failure: 'ADD_PRODUCT_AFTER_RESOLVE_CONFLICT',
  })
})

test.each([
  [
    'a full cart of one store',
    limit('maxLinesInCart', '30'),
    { message: 'A quantidade de itens distintos por compra está limitada a 30 unidades.' },
  ],
  [
    'a single piece',
    limit('maxAllowedQuantity', '1'),
    { message: 'Você pode comprar 1 unidade deste produto por pedido.' },
  ],
  [
    'some pieces',
    limit('maxAllowedQuantity', '5'),
    { message: 'Você pode comprar até 5 unidades deste produto por pedido.' },
  ],
])('tells the limit: %s', async (_case, body, notice) => {
  const { take, refuse } = await atStore(startPhone({ customer: 'ana' }))
  await refuse('/line', body)
  expect(await take('ADD', coffee)).toEqual({ notice })
})

test('a full cart of several stores leads to the basket', async () => {
  const { take } = await atStore(startPhone({ customer: 'gabi' }), '501')
  expect(await take('ADD', coffee)).toEqual({
    notice: {
      isBasketFull: true,
      message:
        'Com estes últimos itens adicionados à cesta, você atingiu o limite de 5 produtos pra um pedido.',
    },
  })
})

const notAdded = 'falha ao adicionar item. Tente novamente mais tarde'
const notRemoved = 'falha ao remover item. Tente novamente mais tarde'
test.each([
  ['ADD', other, 500, 'ADD_ITEM_ERROR', notAdded],
  ['ADD', other, 422, 'ADD_PRESS_ERROR', notAdded],
  ['INCREMENT', coffee, 500, 'INCREMENT_ITEM_ERROR', notAdded],
  [
    'INCREMENT',
    coffee,
    422,
    'MAX_ITEMS_ERROR',
    'Você pode comprar até 30 unidades deste produto por pedido.',
  ],
  ['DECREMENT', coffee, 500, 'REMOVE_ITEM_ERROR', notRemoved],
] as const)(
  '%s of %s that fails with %d leaves the cart alone',
  async (change, sku, status, failure, message) => {
    const { take, cart, refuse } = await atStore(startPhone({ customer: 'ana' }))
    await take('ADD', coffee)
    await refuse('/line', {}, status)
    expect(await take(change, sku)).toEqual({ failure, notice: { message } })
    expect(await cart()).toEqual([[coffee, '501', 1]])
  },
)
