export { Finance } from './finance/Finance'
export { Home } from './home/Home'
export { furniture, garageTabs, postalCodeCheck, toysFilter } from './hotsite/blocks/published'
export { Hotsite } from './hotsite/Hotsite'
