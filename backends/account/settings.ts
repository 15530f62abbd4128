import type { BrandKey } from '../../src/core/brand'
import { people } from '../people'

/** Where the account area's screens find their back end, and how they page. */
export function accountSettings(backEnds: string, brand: BrandKey) {
  const account = `${backEnds}/accounts/${brand}/merrowt-bff`
  return {
    submodule_order_enabled: true,
    submodule_order: `${account}/order`,
    submodule_order_page_size: '5',
    submodule_order_fennu_market_enabled: brand === 'ovra',
    submodule_chatoff_enabled: true,
    submodule_chatoff: `${account}/chat`,
    submodule_chatoff_bff: account,
    submodule_chatoff_page_size: '10',
    submodule_delivery_notification: `${account}/delivery-notification`,
    show_security_warning: true,
    security_warning_text: 'Por segurança, não envie senhas nem dados do cartão por aqui.',
    url_pelmo: `${backEnds}/accounts/pelmo/customer/chats`,
    url_skandel: `${backEnds}/accounts/skandel/files/deliveries`,
    submodule_voucher_list_bff: `${account}/voucher`,
    submodule_voucher_list_page_size: '5',
    submodule_order_o2o_as_delivery: true,
    submodule_order_show_store_category: true,
    submodule_delivery_tracking_enabled: true,
    submodule_delivery_tracking_bff: account,
    submodule_order_exchange_cancelled: `${account}/exchange`,
    submodule_instance: `${account}/instance`,
    submodule_carrier_planning: `${account}/carrier-planning`,
    submodule_exchange_notification: `${account}/exchange-notification`,
  }
}

const brands: BrandKey[] = ['ovra', 'teka', 'pilo', 'vrun']

/** The settings and a customer for testers who have no shell. */
export function testSessions(backEnds: string) {
  const { customerId, token } = people.ana
  const credentials = { customerId, token }
  return Object.fromEntries(
    brands.map((brand) => [brand, { configs: accountSettings(backEnds, brand), credentials }]),
  )
}
