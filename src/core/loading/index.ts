export { createRunner, type Run, type Runner } from './createRunner'
export { useLoad, type Loaded } from './useLoad'
export { usePolling } from './usePolling'
export { usePages, type Page } from './usePages'
