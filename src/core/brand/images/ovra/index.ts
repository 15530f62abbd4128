export { ovraImages } from './ovraImages'
