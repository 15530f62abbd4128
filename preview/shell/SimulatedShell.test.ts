import { startPhone } from '../../testing/phone'
import { CartService } from '../../src/core/api'
import { AppContext } from '../../src/core/shell'
import type { PlaceOutside } from './placeOutside'
import { screenOf } from './screenOf'
import { SimulatedShell } from './SimulatedShell'

test.each([
  ['pilo://produto/1291000?opn=X', 'pilo', 'ProductPage', { id: '1291000' }],
  // Ranked shelves use this form.
  ['pilo://product/1291000', 'pilo', 'ProductPage', { id: '1291000' }],
  ['pilo://orders/02-77', 'pilo', 'MyAccount', { deepLink: { pathSegments: ['02-77'] } }],
  ['pilo://navigation//busca?s_term=tv', 'pilo', 'Hotsite', { slugURL: '/busca?s_term=tv' }],
  ['ovra://kelm-offer/k1', 'ovra', 'KELMOffer', { offerId: 'k1' }],
  ['pilo://kelm-offer/k1', 'pilo', undefined, {}],
  ['teka://cart', 'pilo', undefined, {}],
  ['https://loja.example/cart', 'pilo', undefined, {}],
] as const)('%s opens in the app of %s: %s', (link, brand, screen, props) => {
  const request = screenOf(link, brand)
  expect(request?.screen).toBe(screen)
  expect({ ...request?.props }).toMatchObject(props)
})

test.each([['ana'], [undefined]] as const)(
  'the basket of %s holds what the shell put into the cart',
  async (customer) => {
    const { shell } = startPhone({ customer })
    const bought = { sku: '129101300', seller: '66777888000199', condition: 'USED' }
    await shell.addToCart(bought)
    expect(await new CartService('Basket').getCart(shell.cartId ?? '')).toMatchObject({
      data: { lines: [{ sku: bought.sku, storeId: bought.seller, condition: 'USED', quantity: 1 }] },
    })
  },
)

test('ads and recommendations tell each customer from the one before', async () => {
  const { shell } = startPhone({ customer: 'ana' })
  const names = async () => [await AppContext.getUserId(), (await AppContext.getQarvContext())?.c_qarvUid]
  const [former] = await names()
  shell.logout()
  shell.login('bruno')
  const [next, inContext] = await names()
  expect(next).not.toBe(former)
  expect(inContext).toBe(next)
})

test('one press of the back key closes one screen, even if a handler closes it and then also passes the key on', () => {
  const stack = { show: () => undefined, close: jest.fn() }
  const shell = new SimulatedShell({ brand: 'pilo', backEnds: 'http://back.ends/worlds/test', stack })
  shell.onBackKey(() => {
    shell.close()
    return false
  })
  shell.back()
  expect(stack.close).toHaveBeenCalledTimes(1)
  shell.back()
  expect(stack.close).toHaveBeenCalledTimes(2)
})

test('a screen that closes at a press of the back key and opens another one closes itself, not that one', () => {
  const moves: string[] = []
  const stack = { show: (screen: string) => moves.push(screen), close: () => moves.push('close') }
  const shell = new SimulatedShell({ brand: 'pilo', backEnds: 'http://back.ends/worlds/test', stack })
  shell.onBackKey(() => {
    shell.close()
    shell.openLink('pilo://orders')
    return true
  })
  shell.back()
  expect(moves).toEqual(['close', 'MyAccount'])
})

test('removing one of two listeners with the same function keeps the other', () => {
  const stack = { show: () => undefined, close: () => undefined }
  const shell = new SimulatedShell({ brand: 'pilo', backEnds: 'http://back.ends/worlds/test', stack })
  const hear = jest.fn()
  const [first] = [shell.listen('reloadView', hear), shell.listen('reloadView', hear)]
  first.remove()
  shell.emit('reloadView')
  expect(hear).toHaveBeenCalledTimes(1)
})

test('when a screen sets a place, the screens get one event for each new postal code', () => {
  const stack = { show: () => undefined, close: () => undefined }
  const shell = new SimulatedShell({ brand: 'pilo', backEnds: 'http://back.ends/worlds/test', stack })
  const tell = (cep?: string) =>
    void shell.modules.ShellEventManager?.setStoreUserLocation?.({ cep } as never)
  const heard = jest.fn(({ cep }: { cep: string }) => tell(cep))
  shell.listen('userChangeLocation', heard)
  for (const cep of ['50030-230', '50030230', undefined, '01310100']) tell(cep)
  expect(heard.mock.calls).toEqual([[{ cep: '50030230' }], [{ cep: '01310100' }]])
})

test.each([
  ['pilo://webview/https://forms.example/a?b=1', ['https://forms.example/a?b=1']],
  ['https://lojas.example/app', ['https://lojas.example/app']],
  ['ovra://navigation/garagem', ['ovra://navigation/garagem']],
  ['pilo://stores-map', ['pilo://stores-map']],
  ['pilo://cart', []],
  ['mailto:ajuda@loja.example', []],
])('in pilo, %s opens the pages %j outside the app, and the back key closes them', (link, addresses) => {
  const stack = { show: jest.fn(), close: jest.fn(), showPlace: jest.fn() }
  const shell = new SimulatedShell({ brand: 'pilo', backEnds: 'http://back.ends/worlds/test', stack })
  shell.onBackKey(() => true)
  shell.openLink(link)
  const places = stack.showPlace.mock.calls.map(([place]: [PlaceOutside]) => place.address)
  expect(places).toEqual(addresses)
  shell.back()
  expect(stack.close).toHaveBeenCalledTimes(addresses.length)
})

test.each([
  ['opens', {}, true, ['Basket']],
  ['stays closed if the customer goes on shopping', { showContinueShoppingModal: true }, false, []],
  ['stays closed if the screen asks for that', { openCartScreenAfterAdd: false }, true, []],
])('after a product was added, the cart %s', async (_case, wishes, isWanted, opened) => {
  startPhone()
  const stack = {
    show: jest.fn(),
    close: () => undefined,
    opensCart: (mayStay: boolean) => !mayStay || isWanted,
  }
  const shell = new SimulatedShell({ brand: 'pilo', backEnds: 'http://back.ends/worlds/test', stack })
  await shell.addToCart({ sku: '129101300', ...wishes })
  expect(stack.show.mock.calls.map(([screen]: [string]) => screen)).toEqual(opened)
})

test('the way of delivery chosen with a product reaches the cart and its link', async () => {
  const { shell } = startPhone({ customer: 'bruno' })
  const show = jest.fn()
  const stack = { show, close: () => undefined, opensCart: () => true }
  const other = new SimulatedShell({
    brand: 'pilo',
    backEnds: 'http://back.ends/worlds/test',
    stack,
    customer: 'bruno',
  })
  await other.addToCart({ sku: '129530000', sellerStoreId: '501', preferredFreightOptionId: 'EXPRESS' })
  expect(show).toHaveBeenCalledWith(
    'Basket',
    expect.objectContaining({
      deepLink: expect.objectContaining({ queryParams: { preferredFreightOptionId: 'EXPRESS' } }),
    }),
  )
  expect(await new CartService('Basket').getCart(shell.cartId ?? '')).toMatchObject({
    data: { lines: [{ sellerStoreId: '501', additionalInfo: { SFS: 'true' } }] },
  })
})

test('an order that can’t be delivered stays in the checkout; one with a year of the subscription makes a subscriber', async () => {
  startPhone()
  const backEnds = 'http://back.ends/worlds/test'
  const stack = { show: () => undefined, close: jest.fn(), showCheckout: jest.fn() }
  const shell = new SimulatedShell({ brand: 'pilo', backEnds, stack, customer: 'fabio' })
  await shell.addToCart({ sku: '123064426' })
  shell.checkOut({ selectedAddressId: 'f1' })
  const [[, order]] = stack.showCheckout.mock.calls as [[object, () => Promise<string | undefined>]]
  expect(await order()).toBe('Nem tudo pode ser entregue neste endereço.')
  expect([shell.isPrime, shell.cart.length, stack.close.mock.calls.length]).toEqual([false, 1, 0])

  await fetch(`${backEnds}/cart/cart/${shell.cartId}/line/l1`, { method: 'DELETE' })
  expect(await order()).toBeUndefined()
  expect([shell.isPrime, shell.cart.length, stack.close.mock.calls.length]).toEqual([true, 0, 1])
})
