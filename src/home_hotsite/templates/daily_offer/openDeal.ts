import { BrandManager } from '../../../core/brand'
import { extraParams, getQueryParams, openProductPage, tellCampaign } from '../../../core/links'
import { getPfmParamsDailyOffer } from '../../../core/tracking'
import type { DealCell } from './DealItem'

/** Opens an offer's product page, after telling the shell of the campaign that its link names. */
export function openDeal({ prodId, partnerId, link }: DealCell, index: number) {
  tellCampaign(extraParams(getQueryParams(link)))
  const seller = partnerId ? [`sellerId=${partnerId}`] : []
  void openProductPage(BrandManager.brand, prodId, [...getPfmParamsDailyOffer(index + 1), ...seller])
}
