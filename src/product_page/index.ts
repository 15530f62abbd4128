export { ProductPage } from './app/ProductPage'
export { publishedProduct } from './sections/publications/published'
