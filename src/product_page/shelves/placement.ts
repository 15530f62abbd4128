import { logFailure } from '../../core/failures'
import { getQueryParamValue } from '../../core/links'

export const getQueryStringParam = (query: string, name: string) =>
  getQueryParamValue(`?${query.replace(/^\?/, '')}`, name)

/** The placement that a recommendation's tracking text names: "app1" in "DCSext.recom=RR_item_page.app1-…". */
export function getPFMPlacement(tracking?: string) {
  const [source = ''] = (tracking ?? '').replace('DCSext.recom=RR_', '').replaceAll('&', ',').split('-')
  const placement = source.split('.')[1]
  if (placement === undefined) logFailure('getPFMPlacement error', new Error('Recomendação sem posição'))
  return placement ?? ''
}
