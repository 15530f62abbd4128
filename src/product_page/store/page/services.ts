import { createAction } from '@reduxjs/toolkit'
import { entrySlice } from '../calls/follow'
import { pageCall, type OfferedServices } from '../entities/catalogue'

/** What the services page offers, once it is loaded. */
export const offeredServices = entrySlice<Partial<OfferedServices>>({}, ({ on }) => [
  on(pageCall.success, (before, { page, sku, services, installmentQuantity }) =>
    page.type === 'services' ? { sku, services, installmentQuantity } : before,
  ),
])

type ChosenService = {
  readonly id: string
  readonly skuProduct: string
  /** Missing if the customer declines the service. */
  readonly skuService?: string
}
export const toggleService = createAction<ChosenService>('TOGGLE_SERVICE')
/** One choice for each service and product. */
export const selectedServices = entrySlice<readonly ChosenService[]>([], ({ on }) => [
  on(toggleService, (chosen, service) => {
    const isOther = ({ id, skuProduct }: ChosenService) =>
      id !== service.id || skuProduct !== service.skuProduct
    return [...chosen.filter(isOther), ...(service.skuService ? [service] : [])]
  }),
])
