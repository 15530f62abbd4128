/** A line of the cart with what analytics tell of it. */
export type MetricsLine = {
  id?: string
  productId?: string
  productSku?: string
  quantity?: number
  unitSalesPrice?: number | string
  salesPrice?: number | string
  /** "QARV" for what the group sells itself. */
  type?: string
  condition?: string
  crossborder?: boolean
  services?: { id?: string }[]
  additionalInfo?: { breadcrumb?: string; buyboxToken?: string; bbToken?: string }
  product?: {
    name?: string
    prime?: boolean
    supplier?: string
    department?: string
    line?: string
    subClass?: string
    /** None for what the group sells itself. */
    store?: { id?: string; name?: string; subscriptions?: string[] }
  }
}

/** The cart that an answer brings for analytics. */
export type MetricsCart = { id?: string; pickUpInStore?: { eligible?: boolean }; lines?: MetricsLine[] }

/** The services of a line in one text; empty without any. */
export const serviceIdsOf = ({ services }: MetricsLine) => (services ?? []).map(({ id }) => id).join(' + ')
