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
