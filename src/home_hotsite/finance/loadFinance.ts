import { AppRegistry } from 'react-native'
import { Finance } from './Finance'

const ownName = 'financern'

/** The card area. Once it is loaded, the shell can also open it by a name of its own. */
export function loadFinance() {
  if (!AppRegistry.getAppKeys().includes(ownName)) AppRegistry.registerComponent(ownName, () => Finance)
  return Finance
}
