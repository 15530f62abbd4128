export { usePages, type Page } from './usePages'
