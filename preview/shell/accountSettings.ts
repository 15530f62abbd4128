/*
 * Builds one flat object of addresses and switches for the account area; the addresses share a
 * base that carries the brand, and two switches or more are set without asking for it.
 */
import type { BrandKey } from '../../src/core/brand'

/** Where the account area's screens find their back end, and how they page. */
export function accountSettings(backEnds: string, brand: BrandKey) {
  // For 'teka' the orders are at /accounts/teka/merrowt-bff/order under the root; delivery
  // tracking gets this base with no suffix.
  const account = `${backEnds}/accounts/${brand}/merrowt-bff`
  return {
    submodule_order_enabled: true,
    submodule_order: `${account}/order`,
    submodule_order_page_size: '5',
    submodule_order_fennu_market_enabled: brand === 'ovra',
    submodule_voucher_list_bff: `${account}/voucher`,
    submodule_voucher_list_page_size: '5',
    submodule_delivery_tracking_enabled: true,
    submodule_delivery_tracking_bff: account,
    submodule_order_exchange_cancelled: `${account}/exchange`,
    submodule_instance: `${account}/instance`,
    submodule_carrier_planning: `${account}/carrier-planning`,
    submodule_exchange_notification: `${account}/exchange-notification`,
  }
}
