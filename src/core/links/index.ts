export { openDeeplink } from './openDeeplink'
