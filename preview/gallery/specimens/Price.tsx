/*
 * Shows the price in its variants. The value is text already written in the Brazilian way, not a
 * number.
 */
import { Price } from '../../../src/design_kit'
import type { Specimens } from '../specimen'

export const specimens: Specimens = {
  default: <Price value="1.299,90" />,
  primary: <Price value="1.299,90" variant="primary" />,
  'productCard, struck through': <Price value="1.599,00" variant="productCard" lineThrough />,
  'without the currency mark': <Price value="1.299,90" currency={false} />,
}
