export { Dorer } from './Dorer'
