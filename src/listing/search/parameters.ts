import { removeDuplicatedParams } from '../../core/links'
import { parametersText } from '../../platform/address'

/** One parameter of a search, not yet encoded; a search may have several of one name. */
export type SearchParameter = readonly [name: string, value: unknown]

/** The address of a search with its parameters, whose values are encoded here and nowhere else. */
export const writeSearch = (address: string, parameters: readonly SearchParameter[]) =>
  `${address}?${removeDuplicatedParams(parametersText(parameters))}`

/** Sets all parameters of this name to the value, or appends one if there is none. */
export const withParameter = (
  parameters: readonly SearchParameter[],
  name: string,
  value: unknown,
): SearchParameter[] =>
  parameters.some(([one]) => one === name)
    ? parameters.map((parameter) => (parameter[0] === name ? [name, value] : parameter))
    : [...parameters, [name, value]]

export const withoutParameter = (parameters: readonly SearchParameter[], name: string) =>
  parameters.filter(([one]) => one !== name)
