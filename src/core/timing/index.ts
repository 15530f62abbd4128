export { gate } from './gate'
