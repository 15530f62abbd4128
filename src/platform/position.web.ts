/** Browsers ask for the permission themselves. */
export { locate as currentPosition } from './locate'
