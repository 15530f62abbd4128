export { MyAccount } from './MyAccount'
