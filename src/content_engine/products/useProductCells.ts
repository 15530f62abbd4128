import { BFFService } from '../../core/api'
import { useLoad } from '../../core/loading'

type Wishes = { screen?: string; sellerId?: string | null; preferredPaymentOption?: string }

/** The cells of published products, in their order; none while they load or when they can't be had. */
export function useProductCells(ids: (string | undefined)[], wishes: Wishes = {}) {
  const { screen = 'home', sellerId, preferredPaymentOption } = wishes
  const wanted = ids.filter((id): id is string => Boolean(id))
  const key = [screen, sellerId, preferredPaymentOption, ...wanted].join()
  const { state } = useLoad(key, () =>
    new BFFService(screen).fetchProductCells(wanted, sellerId, null, preferredPaymentOption),
  )
  return { loading: state.status === 'loading', cells: state.status === 'ready' ? state.data : [] }
}
