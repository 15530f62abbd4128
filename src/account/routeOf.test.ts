import { startOf } from './openAccount'
import { routeOf, routeOfAction, type AccountLink } from './routeOf'

const link = (path: string, queryParams?: Record<string, string>): AccountLink => {
  const pathSegments = path.split('/')
  return { path: `orders/${path}`, pathSegments, lastPathSegment: pathSegments.at(-1), queryParams }
}
const line = { orderlineId: '7', deliveryId: '8', customerId: '9' }

test.each([
  ['an order', link('02-77'), { name: 'OrderDetail', orderId: '02-77' }],
  ['an order by its tracking', link('02-77/tracking'), { name: 'OrderDetail', orderId: '02-77' }],
  [
    'a delivery, whose values stay values',
    link('02-77/delivery-tracking', { orderId: '02-77', deliveryId: '8&x=1#' }),
    {
      name: 'OrderTracking',
      href: '/delivery-tracking?orderId=02-77&deliveryId=8%26x%3D1%23&customerId=null&',
    },
  ],
  [
    'a cancellation',
    link('02-77/cancel', line),
    { name: 'OrderCanceled', href: '?actionId=CANCEL&orderlineId=7&deliveryId=8&customerId=9&' },
  ],
  [
    'a chat whose link names the order in its path',
    link('02-77/chat-off', { deliveryId: '8' }),
    { name: 'ChatOff', href: '?orderId=02-77&deliveryId=8&' },
  ],
  ['a chat without a delivery', link('02-77/chat-off'), undefined],
  ['something else', link('02-77/outra'), undefined],
  ['all orders', { path: 'orders', pathSegments: [], queryParams: {} }, undefined],
])('a link to %s', (_case, given, expected) => {
  expect(routeOf(given)).toEqual(expected)
})

test.each([
  ['by its name', { deepLink: { queryParams: {} } }, 'Order', undefined],
  ['by its name for an order', { deepLink: { queryParams: {} }, orderId: '02-77' }, 'OrderDetail', '02-77'],
  ['by a link, which counts before the order', { deepLink: link('a/b'), orderId: '02-77' }, 'Order', '02-77'],
  ['to cancel', { deepLink: link('02-77/cancel', line) }, 'OrderCanceled', undefined],
  ['to write to the shop', { deepLink: link('02-77/chat-off', line) }, 'ChatOff', undefined],
])('opened %s', (_case, properties, first, orderId) => {
  const start = startOf(properties)
  expect([start.first, start.screenProps.orderId]).toEqual([first, orderId])
})

test('an action opens a screen only if its link ends in that screen’s path segment', () => {
  expect(routeOfAction('/orders/02-77/tracking')).toEqual({ name: 'OrderDetail', orderId: '02-77' })
  expect(routeOfAction('/orders/02-77/chat-off?deliveryId=8')?.name).toBe('ChatOff')
  expect(routeOfAction('/02-77/bank-slip')).toBeUndefined()
  expect(routeOfAction()).toBeUndefined()
})
