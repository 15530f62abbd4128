export { Harrowfin } from './Harrowfin'
