export { appEvents, type AppEvents } from './appEvents'
export { createEmitter } from './createEmitter'
