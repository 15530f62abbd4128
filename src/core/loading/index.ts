export { useLoad, type Loaded } from './useLoad'
export { usePages, type Page } from './usePages'
