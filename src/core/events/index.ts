export { appEvents, type AppEvents } from './appEvents'
