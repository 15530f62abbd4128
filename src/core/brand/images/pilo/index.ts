export { piloImages } from './piloImages'
