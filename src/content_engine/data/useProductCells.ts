import { BFFService } from '../../core/api'
import { useLoad } from '../../core/loading'

/** The cells of published products, in their order; none while they load or when they can't be had. */
export function useProductCells(ids: readonly (string | undefined)[], screen = 'home') {
  const wanted = ids.filter((id): id is string => Boolean(id))
  const { state } = useLoad([screen, ...wanted].join(), () =>
    new BFFService(screen).fetchProductCells(wanted),
  )
  return {
    loading: wanted.length > 0 && state.status === 'loading',
    cells: state.status === 'ready' ? state.data : [],
  }
}
