import { removeSpecialCharsBFF, trackPageLoad } from '../session/trackPageLoad'
import type { TrackingRecord } from './TrackingRecord'

const clean = (text?: string) => removeSpecialCharsBFF(text) ?? ''

/** Reports to analytics which delivery was opened, and its state. */
export function trackDelivery({ description, item, timeline }: TrackingRecord) {
  const event = timeline?.events?.find(({ status }) => status === 'DONE')
  const [step] = event?.steps ?? []
  trackPageLoad('RastrearEntrega', {
    pedido: clean(description),
    pedidoVendedor: clean(item?.name),
    dataStatus: clean(event?.description),
    status: clean(step?.description),
    horaStatus: clean(step?.name),
  })
}
