export { tekaImages } from './tekaImages'
