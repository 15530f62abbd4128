import { getCurrentRoute, navigateAndResetStack } from '../navigation/navigation'
import { ROUTES } from '../navigation/routes'
import { loadAppDomain } from '../services/loadAppDomain'
import { resetDomain } from './resetDomain'

/** The classic basket begins anew with whatever happens: nothing old shows while it loads. */
export function classicBasket(configure: () => Promise<void>) {
  function reload() {
    resetDomain()
    if (getCurrentRoute() !== ROUTES.APP_LOADING) navigateAndResetStack(ROUTES.APP_LOADING)
    void configure().then(loadAppDomain)
  }
  return { start: reload, reload, appear: reload, changeCustomer: reload }
}
