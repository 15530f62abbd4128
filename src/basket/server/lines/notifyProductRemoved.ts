import { getIntegrationManager } from '../../shell/integrationManager'
import type { BffProductPayload } from './linePayload'

/** Tells the shell, which counts the cart's products too, that a line has left it. */
export const notifyProductRemoved = ({ sku, storeId }: Pick<BffProductPayload, 'sku' | 'storeId'>) =>
  getIntegrationManager().getCartManager().notifyProductRemoved({ sku, storeId })
