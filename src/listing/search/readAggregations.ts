/*
 * Brings the filters of a search's answer into the shape that the listing works with, dropping
 * filters without an id.
 */
import { fieldsOf, listOf, readNumber, readRecords, readText } from '../../core/answers'
import type { AggregationOption, SearchAggregation } from './aggregations'

const readLink = fieldsOf({ href: readText })
const readOption = fieldsOf<Partial<AggregationOption>>({
  value: readText,
  title: readText,
  count: readNumber,
  _links: fieldsOf({ self: readLink, velkor: readLink }),
  // Recurses into the category tree. The arrow function delays the use of `readOptions`, which is
  // defined only further down.
  options: (value) => (value ? readOptions(value) : undefined),
})

const readOptions = (given: unknown): AggregationOption[] =>
  readRecords(given, (one) => {
    const option = readOption(one)
    // The title stands in for a missing value, so `{ title: 'Azul' }` gets the value `Azul`; the
    // text is empty only if both are missing.
    return { ...option, value: option.value ?? option.title ?? '' }
  })

const readFilters = listOf<SearchAggregation>(
  { _id: readText, id: readText, title: readText, type: readText, options: readOptions },
  'id',
)

/** The filters of an answer, in which lists may be missing and sizes may come as numbers. */
export const readAggregations = (given: unknown) =>
  readFilters(given).map((filter) => ({ ...filter, options: filter.options ?? [] }))
