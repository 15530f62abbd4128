/*
 * Checks that filters come out in one shape whatever their options lack, and that entries without
 * an id are left out.
 */
import { readAggregations } from './readAggregations'

test.each([
  ['sizes in numbers', { id: 'size', options: [{ value: 38, title: 38 }] }, [{ value: '38', title: '38' }]],
  [
    'options without a value',
    { id: 'cor', options: [{ title: 'Azul' }, null] },
    [{ value: 'Azul', title: 'Azul' }],
  ],
  ['no options', { id: 'cor', options: null }, []],
])('reads a filter with %s', (_case, filter, options) =>
  expect(readAggregations([filter, null, { title: 'sem id' }])).toEqual([{ id: filter.id, options }]),
)
