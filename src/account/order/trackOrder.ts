import { removeSpecialCharsBFF as clean, trackPageLoad } from '../session/trackPageLoad'
import type { OrderDetail } from './OrderDetail'

/** Tells analytics which order's page was opened. */
export function trackOrder({ id, subtitle, session, summaries }: OrderDetail) {
  if (!id) return
  const items = session?.items ?? []
  const last = items.at(-1)
  const status = clean(last?.title)
  const fields = {
    pedidoNumero: id,
    descricao: `${clean(subtitle)}${items.map((item) => `|${clean(item.name)}:${clean(item.description)}`).join('')}`,
    ...(last && { status, detalhes: `${status}|${clean(last.label)}`, nomeProduto: clean(last.name) }),
    cep: summaries?.address?.zipCode,
    data: clean(subtitle),
  }
  trackPageLoad('DetalhesDoPedido', { ...fields, GACustom: getGACustomMyOrders(fields) })
}

export const getGACustomMyOrders = ({
  pedidoNumero,
  status,
}: {
  pedidoNumero: string
  status?: string | null
}) => ({
  cd66: pedidoNumero,
  cd67: status,
})
