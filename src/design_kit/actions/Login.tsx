import { currentCustomer, logIn } from '../../core/session'
import { useTurnsVisible } from '../feedback/useTurnsVisible'

/** Draws nothing: asks the shell for the customer's login each time it turns visible. */
export function Login({ visible = false, resolve, reject }: LoginProps) {
  useTurnsVisible(visible, () => void requestCredentials().then(resolve, reject))
  return null
}
type LoginProps = {
  visible?: boolean
  /** The token is empty when the customer did not log in. */
  resolve?: (credentials: { id: string; token: string }) => void
  reject?: (failure: unknown) => void
}

async function requestCredentials() {
  await logIn('PRODUCT_PAGE')
  const { customerId, token } = await currentCustomer()
  return { id: customerId, token }
}
