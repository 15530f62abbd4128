import { readNumber, readRecords } from '../../core/answers'
import { each, readFields, texts, within, type Readers } from '../../core/api'
import type { AggregationOption, SearchAggregation } from './aggregations'

const address = within(texts('href'))
const option: Readers = {
  ...texts('value', 'title'),
  ...each(readNumber, 'count'),
  _links: within({ self: address, velkor: address }),
  options: (value) => (value ? readOptions(value) : undefined),
}

/** The filters of an answer, in which lists may be missing and sizes may come as numbers. */
export const readAggregations = (given: unknown): SearchAggregation[] =>
  readRecords(given, (one) => {
    const filter = readFields(one, texts('_id', 'id', 'title', 'type')) as SearchAggregation
    return filter.id ? { ...filter, options: readOptions(one.options) } : undefined
  })

const readOptions = (given: unknown): AggregationOption[] =>
  readRecords(given, (one) => {
    const read = readFields(one, option) as Partial<AggregationOption>
    return { ...read, value: read.value ?? read.title ?? '' }
  })
