import type { BasketState } from './basketStore'

/** The components of the session's last answer to the store: payment steps answer `data`, screens `components`. */
export const getBffData = ({ paymentDomain }: BasketState) =>
  paymentDomain.data?.data ?? paymentDomain.data?.components ?? []
