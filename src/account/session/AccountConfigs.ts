type Credentials = { customerId: string; token: string }

/** The account's settings, as the shell passes them. Page sizes may come as texts. */
export type AccountConfigs = {
  submodule_order_enabled?: boolean
  submodule_order?: string
  submodule_order_page_size?: number | string
  submodule_order_fennu_market_enabled?: boolean
  submodule_order_o2o_as_delivery?: boolean
  submodule_order_show_store_category?: boolean
  submodule_delivery_tracking_bff?: string
  submodule_order_exchange_cancelled?: string
  submodule_instance?: string
  submodule_carrier_planning?: string
  submodule_exchange_notification?: string
  submodule_voucher_list_bff?: string
  submodule_voucher_list_page_size?: number | string
  submodule_chatoff_enabled?: boolean
  submodule_chatoff?: string
  submodule_chatoff_bff?: string
  submodule_chatoff_page_size?: number | string
  submodule_delivery_notification?: string
  show_security_warning?: boolean
  security_warning_text?: string
  /** The addresses for messages to a shop and for their photos. */
  url_pelmo?: string
  url_skandel?: string
  /** Only in test mode; elsewhere the shell knows who is logged in. */
  credentials?: Credentials
}

/** The settings, with the session for a request. */
export type AccountScreenConfig = AccountConfigs & {
  credentials: Credentials
  headers: { token: string }
}
