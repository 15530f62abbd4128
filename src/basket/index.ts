export { BasketApp } from './root/BasketApp'
