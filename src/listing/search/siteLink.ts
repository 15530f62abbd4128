import { getV2SortByKeyWithV1Key } from '../../core/listing_rules'
import { decodeValue, readQuery } from '../../platform/address'
import { filterParameters, type SearchFilter } from './filters'
import type { SearchParameter } from './parameters'

/** The list of filters in a link. A bracket inside a text of the list doesn't end it. */
const filterList = /\[(?=[{\]])(?:"(?:\\[^]|[^"\\])*"|[^"\]])*\]/

/** Splits a link into its list of filters, decoded to JSON, and the link without it. */
function splitLink(link: string) {
  const text = link.replace(/%(?:22|5[BCD]|7[BD])/gi, decodeURIComponent)
  const list = filterList.exec(text)?.[0] ?? ''
  return { list: decodeValue(list), rest: text.replace(list, '') }
}

/** How many filters a link holds. */
export const countFilterParams = (link: string | null | undefined) =>
  splitLink(link ?? '').list.match(/"id"/g)?.length ?? 0

/** What the site calls the parameters of a search. */
const names = new Map([
  ['origem', 'source'],
  ['ordenacao', 'sortBy'],
  ['conteudo', 'content'],
])
const isSearchParameter = /^(?:content|source|filter|sortBy|limit|suggestion|c_.*)$/

/** A search link of the site as the search back end takes it: its parameters, and its filters where it lists any. */
export function readSiteLink(link: string) {
  const { list, rest } = splitLink(link)
  const given = readQuery(rest).map(([name, value]) => [names.get(name) ?? name, value] as const)
  const hasContent = given.some(([name]) => name === 'content')
  const parameters = given
    .map(([name, value]): SearchParameter => {
      if (name === 's_term' && !hasContent) return ['content', value]
      return name === 'sortBy' ? [name, getV2SortByKeyWithV1Key(value)] : [name, value]
    })
    .filter(
      ([name], index, all) => isSearchParameter.test(name) && !(name === 'content' && isRepeated(all, index)),
    )
  return { parameters, filters: readFilters(list) }
}

/** Undefined for a list that can't be parsed, such as that of a link cut short by the app that passed it on. */
function readFilters(list: string) {
  try {
    return list ? filterParameters(JSON.parse(list) as SearchFilter[]) : undefined
  } catch {
    return undefined
  }
}

const isRepeated = (parameters: SearchParameter[], index: number) =>
  parameters.findIndex(([name]) => name === parameters[index]?.[0]) < index
