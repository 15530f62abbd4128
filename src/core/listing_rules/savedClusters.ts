import { storage } from '../../platform/storage'
import { orElse } from '../failures'
import { Constants } from './Constants'

type Ids = string[] | null

/** Hands over the customer profiles that were chosen and kept on the device; null when none ever were. */
export async function getSavedCustomerClustersIds(
  customerId: string | null | undefined,
  callback: (ids: Ids) => void,
) {
  if (!customerId) return callback([])
  const key = Constants.SAVED_CUSTOMER_CLUSTERS_IDS_PREFIX + customerId
  const ids = await orElse('getSavedCustomerClustersIds error', [], async () => {
    const saved = await storage.read(key)
    return saved ? (JSON.parse(saved) as Ids) : null
  })
  callback(ids)
}
