export { ProductPage } from './app/ProductPage'
