import { bugsNag } from '../session/notes'
import { removeSpecialCharsBFF, trackPageLoad } from '../session/trackPageLoad'
import type { OrdersResult } from './orderActions'

/** Tells analytics which orders a page of the list showed. */
export function trackOrders(result: OrdersResult | null | undefined) {
  const data = result?.orders?.data
  if (!data) return
  bugsNag('Order', { function: 'logAnalytics' })
  const listed = (kind: string, field: 'name' | 'description') =>
    data
      .filter((entry) => entry.id === kind && entry[field])
      .map((entry) => `|${removeSpecialCharsBFF(entry[field])}`)
      .join('')
  trackPageLoad('Home', {
    pedidosEmAtencao: listed('ATTENTION', 'description'),
    pedidosEmAndamento: listed('IN_PROGRESS', 'name'),
    pedidosFinalizados: listed('DONE', 'name'),
  })
}
