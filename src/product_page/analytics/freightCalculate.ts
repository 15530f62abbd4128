import { joinAddress, withQuery } from '../../platform/address'
import { fetchMetrics } from '../requests/requests'
import type { FreightBody } from './pageBodies'

const upTo = (limit: number) => 1 + Math.floor(Math.random() * limit)

/** Tells the event collector that a customer saw a freight quote. */
export function freightCalculate({
  project,
  freight,
  context,
}: Pick<FreightBody, 'project' | 'freight' | 'context'>) {
  const { endpoint } = globalThis.configManager.getConfigByPath('productPage/vorlaService/vorlaApiClient')
  if (!endpoint) return
  const event = {
    id: String(Date.now() + upTo(10000) + upTo(100)),
    brand: project.brand,
    references: freight.id ? { freightId: freight.id } : {},
    data: { origin: 'catalog' },
  }
  fetchMetrics(
    withQuery(joinAddress(endpoint, '/event/freight/visualization'), context),
    JSON.stringify(event),
  )
}
