export { KELMStore } from './store_catalogue/KELMStore'
