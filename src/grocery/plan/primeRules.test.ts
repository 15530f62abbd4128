/*
 * Pins down the plan's rules in tables of cases: who is offered it, when it shows, and how its
 * minimum order is read.
 */
import { isOffered, isPlanShown, leastOrder } from './primeRules'

/**
 * Meets each condition on the customer's side; the rows below change one thing at a time.
 */
const regular = { id: 1, has_orders: true }
test.each([
  ['who has bought before', regular, { id: 3 }, true],
  ['not nobody', { ...regular, id: null }, { id: 3 }, false],
  ['not who hasn’t bought', { id: 1 }, { id: 3 }, false],
  ['not a subscriber', { ...regular, subscriptions: [{ subscription_type_id: 1 }] }, { id: 3 }, false],
  [
    'who has subscribed to something else',
    { ...regular, subscriptions: [{ subscription_type_id: 2 }] },
    { id: 3 },
    true,
  ],
  ['nobody without a plan', regular, {}, false],
])('the plan is offered to %s', (_case, user, plan, expected) => {
  expect(isOffered(user, plan)).toBe(expected)
})

test.each([
  [{ price: 24.9 }, {}, true],
  [{}, {}, false],
  [{ price: 24.9 }, { id: 7 }, false],
  [{ price: 24.9 }, { subscription: {} }, false],
])('the plan %j beside the subscription %j shows: %s', (plan, subscription, expected) => {
  expect(isPlanShown(plan, subscription)).toBe(expected)
})

// 99.9 is cut to 99, not rounded to 100. A missing value turns into NaN and from there into 0, and
// so does a null list.
test.each([
  [[{ minOrderValue: 99.9 }], 99],
  [[{ minOrderValue: '120' }], 120],
  [[{}], 0],
  [null, 0],
])('of %j the least order is %i', (benefits, expected) => {
  expect(leastOrder({ benefits })).toBe(expected)
})
