import { orElse } from '../../core/failures'
import { getCurrentRoute, navigateAndResetStack } from '../navigation/navigation'
import { ROUTES } from '../navigation/routes'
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
  return {
    start,
    appear: openSession,
    reload: () =>
      getCurrentRoute() === ROUTES.EMPTY_BASKET ? navigateAndResetStack(ROUTES.BASKET) : openSession(),
    /** The cache of answers opens the session anew by itself. */
    changeCustomer: start,
  }
}

async function knowCustomer() {
  const shell = getIntegrationManager().getAppContext()
  const { customerId, token } = await orElse('getCredentials', nobody, async () => ({
    ...nobody,
    ...(await shell.getCredentials()),
  }))
  const context = await orElse('getQarvContext', undefined, () => shell.getQarvContext())
  basketStore.dispatch(createSetCustomerDataAction(customerId ?? '', token ?? '', context?.c_prime))
}
const nobody = { customerId: '', token: '' }
