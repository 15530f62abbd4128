export { getConnectionStore, useConnected } from './ConnectionStore'
export type { Login } from './login'
export { getLoginStore, useLogin } from './LoginStore'
export { userIsLogged } from './userIsLogged'
