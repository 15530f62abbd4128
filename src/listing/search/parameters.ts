import { removeDuplicatedParams } from '../../core/links'
import { parametersText } from '../../platform/address'

/** One parameter of a search, readable; a name may stand several times. */
export type SearchParameter = readonly [name: string, value: unknown]

/** The text of a search. Each value is encoded here, once. */
export const writeSearch = (address: string, parameters: readonly SearchParameter[]) =>
  `${address}?${removeDuplicatedParams(parametersText(parameters))}`

/** The parameters with this value for every one of the name, which comes last where it is new. */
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
