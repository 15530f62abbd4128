import { pluralize } from '../../../core/formats'
import type { QuantityOption } from './BasketLineView'

/** The quantities to choose from: 0, which removes the line, up to the maximum. */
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
