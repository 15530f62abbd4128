import { formatMoney } from '../../../core/formats'
import type { Cart } from '../state/records'

const inCents = (reais = 0) => Math.round(reais * 100)
export const inReais = (cents: number) => `R$ ${formatMoney(cents / 100)}`

/** What a cart holds of one store, and how far that is from the store's minimum order; amounts in cents. */
export function basketSummary(cart: Cart | undefined, storeId?: string, hasMinimum = false) {
  const lines = (cart?.lines ?? []).filter(({ product }) => storeId && product?.sellerStoreId === storeId)
  const units = lines.reduce((sum, { quantity }) => sum + quantity, 0)
  const total = lines.reduce((sum, { quantity, product }) => sum + quantity * inCents(product?.price), 0)
  // The back end gives carts of several stores a minimum of 0, which means none.
  const minimum = hasMinimum && units ? inCents(cart?.storeProperties?.minimumValue) : 0
  return { units, total, minimum, missing: Math.max(0, minimum - total) }
}
type BasketSummary = ReturnType<typeof basketSummary>

/** The summary as texts for the basket bar. */
export const summaryTexts = ({ units, total, minimum, missing }: BasketSummary) => ({
  numberOfProducts: units,
  totalPrice: inReais(total),
  ...(minimum > 0 && {
    progress: total / minimum,
    progressText: missing ? `pedido mínimo: ${inReais(minimum)}` : 'valor mínimo atingido :)',
    progressAmmountMissing: missing ? `faltam ${inReais(missing)}` : '',
  }),
})
