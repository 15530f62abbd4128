/*
 * Checks what a second start does while the first is unanswered, for both settings of `again`,
 * against a real store. Each send hangs until the test releases it by its name, so that answers
 * can come in reverse order.
 */
import { startPhone } from '../../../testing/phone'
import { readText } from '../../core/answers'
import { createRequest } from './createRequest'
import { createGroceryStore } from './groceryStore'

/** A request that is answered when the test says so, in any order. */
function startRequest(again: 'dropped' | 'instead') {
  startPhone()
  const store = createGroceryStore()
  const answers = new Map<string, () => void>()
  const request = createRequest('trial', {
    async send(given: string) {
      await new Promise<void>((resolve) => answers.set(given, resolve))
      return { status: 200, statusText: '', headers: {}, text: given, data: given }
    },
    read: readText,
    keep: (given) => ({ given }),
    again,
  })
  return { store, answers, start: (given: string) => store.dispatch(request(given)) }
}

test.each([
  ['dropped', [{ given: 'first' }, undefined]],
  ['instead', [undefined, { given: 'second' }]],
] as const)('a second start is %s, and the overlay goes with the last answer', async (again, expected) => {
  const { store, answers, start } = startRequest(again)
  const results = Promise.all([start('first'), start('second')])
  // A dropped start never reaches `send` and isn't counted; with 'instead' both run, and each
  // counts until it has ended.
  expect(store.getState().app.pendingCount).toBe(again === 'dropped' ? 1 : 2)
  // The later request is answered first. When it was dropped there is no resolver for it, hence
  // the `?.`.
  answers.get('second')?.()
  answers.get('first')?.()
  expect(await results).toEqual(expected)
  expect(store.getState().app.pendingCount).toBe(0)
})
