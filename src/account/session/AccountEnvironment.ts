import type { BrandKey } from '../../core/brand'
import build from './buildSettings.json'

/** Where the account runs: inside the shell, or in test mode, which brings its own settings and customer. */
export const AccountEnvironment = {
  isIntegrated: false,
  isHomolog: false,
  /** The running brand's key for the chat's service. */
  apiKey: '',
  init(environment: 'isIntegrated' | 'isHomolog', brand?: BrandKey) {
    AccountEnvironment.isIntegrated = environment === 'isIntegrated'
    AccountEnvironment.isHomolog = environment === 'isHomolog'
    AccountEnvironment.apiKey = brand ? build.chatKeys[brand] : ''
  },
}
