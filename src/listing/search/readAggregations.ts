import type { AggregationOption, SearchAggregation } from './aggregations'

type Given = Record<string, unknown>

/** The filters of an answer, in which lists may be missing and sizes may come as numbers. */
export const readAggregations = (given: unknown): SearchAggregation[] =>
  records(given)
    .filter(({ id }) => id)
    .map((filter) => ({
      ...filter,
      id: String(filter.id),
      title: readText(filter.title),
      options: readOptions(filter.options),
    }))

const readOptions = (given: unknown): AggregationOption[] =>
  records(given).map((option) => ({
    ...option,
    value: readText(option.value) ?? readText(option.title) ?? '',
    title: readText(option.title),
    options: option.options ? readOptions(option.options) : undefined,
  }))

const records = (given: unknown) =>
  (Array.isArray(given) ? (given as (Given | null)[]) : []).filter((one) => one !== null)
const readText = (value: unknown) => (value === undefined || value === null ? undefined : String(value))
