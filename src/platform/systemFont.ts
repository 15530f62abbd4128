import { osName } from './os'

/** The family that texts without one are drawn in, for packages that must be told. */
export const systemFont = osName === 'ios' ? 'System' : 'sans-serif'
