import { getV2SortByKeyWithV1Key } from '../../core/listing_rules'
import { decodeValue, readQuery } from '../../platform/address'
import { filterParameters, type SearchFilter } from './filters'
import type { SearchParameter } from './parameters'

/** A list of filters in a link, encoded or not. A bracket inside a text of the list doesn't end it. */
const filterList = (() => {
  const quote = '(?:"|%22)'
  const escape = String.raw`(?:\\|%5C)`
  const text = `${quote}(?:${escape}(?:%22|[^])|(?!${quote}|${escape})[^])*${quote}`
  const [start, end] = [String.raw`(?:\[|%5B)(?=\{|%7B|\]|%5D)`, String.raw`(?:\]|%5D)`]
  return new RegExp(`${start}(?:${text}|(?!${quote}|${end})[^])*${end}`, 'i')
})()

const findFilterList = (link: string) => filterList.exec(link)?.[0] ?? ''

/** How many filters a link holds. */
export const countFilterParams = (link: string | null | undefined) =>
  decodeValue(findFilterList(link ?? '')).match(/"id"/g)?.length ?? 0

/** What the site calls the parameters of a search. */
const names = new Map([
  ['origem', 'source'],
  ['ordenacao', 'sortBy'],
  ['conteudo', 'content'],
])
const isSearchParameter = /^(?:content|source|filter|sortBy|limit|suggestion|c_.*)$/

/** A search link of the site as the search back end takes it: its parameters, and its filters where it lists any. */
export function readSiteLink(link: string) {
  const list = findFilterList(link)
  const given = readQuery(link.replace(list, '')).map(
    ([name, value]) => [names.get(name) ?? name, value] as const,
  )
  const hasContent = given.some(([name]) => name === 'content')
  const parameters = given
    .map(([name, value]): SearchParameter => {
      if (name === 's_term' && !hasContent) return ['content', value]
      return name === 'sortBy' ? [name, getV2SortByKeyWithV1Key(value)] : [name, value]
    })
    .filter(
      ([name], index, all) => isSearchParameter.test(name) && !(name === 'content' && isRepeated(all, index)),
    )
  return { parameters, filters: list && filterParameters(JSON.parse(decodeValue(list)) as SearchFilter[]) }
}

const isRepeated = (parameters: SearchParameter[], index: number) =>
  parameters.findIndex(([name]) => name === parameters[index]?.[0]) < index
