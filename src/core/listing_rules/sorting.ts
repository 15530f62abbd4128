import { getQueryParams } from '../links'
import { Constants } from './Constants'

/** The ways to sort, in menu order: the key of older links, the search back end's key, and the label. */
const sorts = [
  [Constants.LOWER_PRICE_KEY_V1, Constants.LOWER_PRICE_KEY_V2, Constants.LOWER_PRICE_VALUE],
  [Constants.BIGGER_PRICE_KEY_V1, Constants.BIGGER_PRICE_KEY_V2, Constants.BIGGER_PRICE_VALUE],
  [Constants.MORE_RELEVANT_KEY_V1, Constants.MORE_RELEVANT_KEY_V2, Constants.MORE_RELEVANT_VALUE],
  [Constants.BEST_SELLERS_KEY_V1, Constants.BEST_SELLERS_KEY_V2, Constants.BEST_SELLERS_VALUE],
  [Constants.BEST_RATED_KEY_V1, Constants.BEST_RATED_KEY_V2, Constants.BEST_RATED_VALUE],
] as const
type SortKey = (typeof sorts)[number][1]

export const getSortByV2Keys = (): SortKey[] => sorts.map(([, key]) => key)
export const getSortByValues = () => sorts.map(([, , label]) => label)

export const getV2SortByKeyWithValue = (value?: string): SortKey =>
  sorts.find(([, , label]) => label === value)?.[1] ?? Constants.BEST_SELLERS_KEY_V2
export const getV2SortByKeyWithV1Key = (older?: string): SortKey =>
  sorts.find(([key]) => key === older)?.[1] ?? Constants.BEST_SELLERS_KEY_V2
export const currentSortByVersion = (_settings: unknown, older?: string) => getV2SortByKeyWithV1Key(older)

/** The sort key of a page: what its link asks for, else relevance for a search, else the current key. */
export function setupQuessalSortByValue(url: string, pageType: string | undefined, current: string) {
  const { sortBy, ordenacao } = getQueryParams(url)
  if (sortBy) return sortBy
  if (ordenacao) return getSortByV2Keys().find((key) => key === ordenacao) ?? Constants.MORE_RELEVANT_KEY_V2
  return pageType === 'search' ? Constants.MORE_RELEVANT_KEY_V2 : current
}
