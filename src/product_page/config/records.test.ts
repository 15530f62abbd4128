/*
 * Checks that bound methods keep their object and which values count as empty records.
 */
import { bindAll, isEmpty } from './records'

test('binds methods, and tells empty records from lists', () => {
  const counter: { count: number; add: () => number } = {
    count: 0,
    add() {
      return ++this.count
    },
  }
  bindAll(counter, ['add'])
  // `map` calls `add` without its object, so unbound it would throw.
  expect(['a', 'b'].map(counter.add)).toEqual([1, 2])
  expect([{}, { a: 1 }, [], null, ''].map(isEmpty)).toEqual([true, false, false, false, false])
})
