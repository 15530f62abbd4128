import type { ProductCellRecord } from '../../../core/api'
import { formatProductPriceNumber } from '../../../core/formats'
import { formatMoney } from '../../../design_kit'

/** What stands over the button, by the number of products chosen. */
export function getBuyBoxTitle(count: number) {
  if (!count) return 'escolha os produtinhos acima'
  return count === 1 ? 'compre 1 item a partir de' : `compre os ${count} itens a partir de`
}

/** The sum of the products' prices; a text that is no price in reais counts as nothing. */
export const totalPrice = (products: Pick<ProductCellRecord, 'price'>[]) =>
  formatMoney(
    products.reduce(
      (sum, { price }) => sum + (price?.startsWith('R$') ? formatProductPriceNumber({ price }) : 0),
      0,
    ),
  )
