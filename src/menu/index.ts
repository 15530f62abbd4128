export { Department } from './Department'
