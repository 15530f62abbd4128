export { ProductPage } from './page/ProductPage'
export { publishedProduct } from './publications/published'
