import { removeSpecialCharsBFF, trackPageLoad } from '../session/trackPageLoad'
import type { TrackingRecord } from './TrackingRecord'

const clean = (text?: string) => removeSpecialCharsBFF(text) ?? ''

/** Tells analytics which delivery was looked at, and where it stood. */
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
