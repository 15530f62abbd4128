import {
  findBffPayload,
  getBffChildComponentBehaviour,
  getBffChildComponentListPayload,
  getBffChildComponentPayload,
  getBffComponent,
  getBffComponentBehaviour,
  getBffComponentPayload,
  isComponentVisible,
} from './readers'

const basket = {
  rel: 'online-basket',
  payload: [
    { rel: 'product', payload: 'first' },
    { rel: 'summary', behaviour: 'VISIBLE', payload: 0 },
    { rel: 'product', payload: 'second' },
    { rel: 'warnings' },
  ],
}
const components = [{ rel: 'metrics', payload: 0 }, basket]

test.each([
  ['a payload', findBffPayload(components, 'online-basket', []), basket.payload],
  ['the fallback for an empty payload', findBffPayload(components, 'metrics', 'none'), 'none'],
  ['the empty payload of a component itself', getBffComponentPayload('none')(components[0]), 0],
  ['the first child', getBffChildComponentPayload('product', '')(basket), 'first'],
  [
    'the fallback for a child without payload',
    getBffChildComponentPayload('warnings', 'none')(basket),
    'none',
  ],
  [
    'all children of a kind, in order',
    getBffChildComponentListPayload('product')(basket),
    ['first', 'second'],
  ],
  ["a child's behaviour", getBffChildComponentBehaviour(basket, 'summary'), 'VISIBLE'],
  ['HIDDEN for a child without one', getBffChildComponentBehaviour(basket, 'warnings'), 'HIDDEN'],
  [
    'HIDDEN in a payload that is no list',
    getBffChildComponentBehaviour({ payload: {} }, 'summary'),
    'HIDDEN',
  ],
  ['the fallback behaviour', getBffComponentBehaviour('LOADING')(basket), 'LOADING'],
])('reads %s', (_case, found, expected) => {
  expect(found).toEqual(expected)
})

test.each([[components], [undefined], [null]])('a missing component reads as an empty one', (given) => {
  const missing = getBffComponent('delivery')(given)
  expect(missing).toEqual({})
  expect(getBffComponentPayload('none')(missing)).toBe('none')
  expect(isComponentVisible(missing)).toBe(false)
})
