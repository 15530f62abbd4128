import { extraParams, getQueryParams, type Open } from '../../../core/links'
import { getPfmParamsDailyOffer } from '../../../core/tracking'
import type { DealCell } from './DealItem'

/** Opens an offer's product page, after telling the shell of the campaign that its link names. */
export function openDeal(open: Open, { prodId, partnerId, link }: DealCell, index: number) {
  const seller = partnerId ? [`sellerId=${partnerId}`] : []
  const parameters = [...getPfmParamsDailyOffer(index + 1), ...seller]
  open({ product: prodId, parameters }, extraParams(getQueryParams(link)))
}
