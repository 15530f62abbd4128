import { orElse } from '../../core/failures'
import { getCurrentRoute, navigateAndResetStack } from '../navigation/navigation'
import { ROUTES } from '../navigation/routes'
import { getCredentials } from '../services/credentials'
import { queryCache, queryKeys } from '../session/queryCache'
import { getIntegrationManager } from '../shell/integrationManager'
import { basketStore } from '../store/basketStore'
import { createSetCustomerDataAction } from '../store/customer'

/** The server-driven basket begins anew with a new session, which says what to show. */
export function serverDrivenBasket(configure: () => Promise<void>) {
  const openSession = () => void queryCache().refetchQueries({ queryKey: queryKeys.session })
  function start() {
    void configure()
    void knowCustomer()
  }
  const reload = () =>
    getCurrentRoute() === ROUTES.EMPTY_BASKET ? navigateAndResetStack(ROUTES.BASKET) : openSession()
  let hasAppeared = false
  return {
    start,
    reload,
    /** Something may have been put into an empty basket meanwhile, but not before it first appears. */
    appear() {
      if (hasAppeared || getCurrentRoute() !== ROUTES.EMPTY_BASKET) reload()
      hasAppeared = true
    },
    /** The basket's screen opens a session by itself where the cache has forgotten the former one. */
    changeCustomer() {
      start()
      if (getCurrentRoute() !== ROUTES.BASKET) navigateAndResetStack(ROUTES.BASKET)
    },
  }
}

async function knowCustomer() {
  const { customerId, token } = await getCredentials()
  const context = await orElse('getQarvContext', undefined, () =>
    getIntegrationManager().getAppContext().getQarvContext(),
  )
  basketStore.dispatch(createSetCustomerDataAction(customerId, token, context?.c_prime))
}
