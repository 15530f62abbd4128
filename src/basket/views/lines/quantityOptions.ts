import { pluralize } from '../../../core/formats'
import type { QuantityOption } from './BasketLineView'

/** What can be chosen for a line: nothing of it, or up to its maximum. */
export function getQuantityOptions(maximum = 0): QuantityOption[] {
  if (maximum < 1) return []
  const counts = Array.from({ length: maximum }, (_nothing, place) => place + 1)
  return [
    { quantity: 0, quantityMessage: 'remover' },
    ...counts.map((quantity) => ({
      quantity,
      quantityMessage: `${quantity} ${pluralize('unidade', 'unidades', quantity)}`,
    })),
  ]
}
