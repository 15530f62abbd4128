import { getIntegrationManager } from '../../shell/integrationManager'
import type { BffProductPayload } from './linePayload'

/** Tells the shell that a line was removed, since the shell counts the cart's products as well. */
export const notifyProductRemoved = ({ sku, storeId }: Pick<BffProductPayload, 'sku' | 'storeId'>) =>
  getIntegrationManager().getCartManager().notifyProductRemoved({ sku, storeId })
