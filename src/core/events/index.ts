export { appEvents } from './appEvents'
export { createEmitter } from './createEmitter'
