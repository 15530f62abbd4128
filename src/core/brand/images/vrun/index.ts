export { vrunImages } from './vrunImages'
