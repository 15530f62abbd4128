export { Finance } from './finance/Finance'
export { Home } from './home/Home'
export { Hotsite } from './hotsite/Hotsite'
