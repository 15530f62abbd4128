import { logFailure } from '../../core/failures'
import { currentCustomer, logIn } from '../../core/session'

/** Whether the account is somebody's, after a login where nobody was logged in. */
export async function hasCustomer() {
  try {
    const { customerId } = await currentCustomer().catch(() => ({ customerId: '' }))
    return Boolean(customerId) || (await logIn('LOGIN_DEEP_LINK'))
  } catch (failure) {
    logFailure('requestLogin error: ', failure)
    return false
  }
}
