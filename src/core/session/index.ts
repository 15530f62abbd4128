export { useConnected } from './ConnectionStore'
export { customerCookies } from './customerCookies'
export { currentCustomer, logIn, renewedCustomer, userIsLogged } from './customer'
export {
  followCustomer,
  onCustomerChange,
  useCustomerChange,
  useNextCustomer,
  useSessionChange,
} from './customerChange'
export type { Login } from './login'
export { getLoginStore, useLogin } from './LoginStore'
export { hasCustomer, useRetry } from './useRetry'
export { mirrorSession, openSession, type Session, type SessionNews } from './session'
