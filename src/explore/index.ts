export { Explore } from './entry/Explore'
