import { backEnd } from '../world'
import { groceryApi } from './api'

/** The partner's site for the brand: its API, and the pages that customers buy on. */
export const grocerySite = backEnd().route('/api/v2', groceryApi)
