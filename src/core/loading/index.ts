export { useLoad, type Loaded } from './useLoad'
export { usePolling } from './usePolling'
export { usePages, type Page } from './usePages'
