/** A place to deliver to, in the partner's own words. */
export type PartnerAddress = {
  id?: number | string
  /** What the customer calls it, such as "Casa". */
  name?: string
  postal_code?: string
  street_name?: string
  street_number?: string
  /** The neighbourhood. */
  zone?: string
  additional_info?: string
  city_id?: number | string
  city_name?: string
  state_id?: string
  latitude?: number
  longitude?: number
}

/** What the grocery keeps of the customer's addresses. */
export type AddressState = {
  /** None until the partner has told them. */
  addresses?: PartnerAddress[]
  /** Whether the address dialog shows its form. */
  formAddressIsOpen: boolean
  /** What the form starts with: an address to change, or nothing. */
  formAddressInitialValues: PartnerAddress
  pending: { getAll?: boolean }
}
