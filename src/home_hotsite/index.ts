export { loadFinance } from './finance/loadFinance'
export { Home } from './home/Home'
export { Hotsite } from './hotsite/Hotsite'
