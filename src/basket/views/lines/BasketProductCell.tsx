/*
 * Fades in a block with the product's picture, tags, name and delivery details, and puts
 * `children` below it. The block is one press target for `onClick`; the children lie outside it,
 * so pressing a quantity or a service doesn't open the product. The line's fields are optional
 * here, and details that are missing or not enabled are left out.
 */
import type { ReactNode } from 'react'
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { FadeIn } from '../../../brand_views'
import { Unbroken } from '../../../platform/Unbroken'
import { getLocale } from '../../texts/getLocale'
import { LoadingWrapper } from '../../theme/LoadingWrapper'
import { Text } from '../../theme/Text'
import type { BasketLineView } from './BasketLineView'
import { BasketLineImage } from './BasketLineImage'
import { entryDelay } from './entryDelay'
import { LineName } from './LineName'
import { LineTags } from './LineTags'
import { SoldAndDeliveredBy } from './SoldAndDeliveredBy'

/** A product of the cart: picture, name and delivery, with `children` below. */
export function BasketProductCell({ children, ...line }: BasketProductCellProps) {
  const { image, productName, index = 0, isPrime, productDiffs = [], warnings = [] } = line
  const delivery = deliveryText(line)
  // The delay grows by 200 with each line: 300 at index 0, 700 at index 2, and 1300 from index 5
  // on, where `entryDelay` stops counting.
  return (
    <FadeIn
      visible
      duration={750}
      delay={entryDelay(index, 300, 200)}
      style={[cell, warnings.length > 0 && warned]}
    >
      <LoadingWrapper disabled={line.enableProductLink === false} onPress={line.onClick} style={product}>
        <BasketLineImage image={image} />
        <View style={column}>
          <LineTags {...line} />
          <LineName isPrime={isPrime} color="black">
            {productName}
          </LineName>
          {line.enableProductDiff && productDiffs.length > 0 && (
            <Text style={small}>
              {productDiffs.flatMap(({ type, value }, place) => [
                place > 0 && ', ',
                <Unbroken key={place}>{`${type}: ${value}`.toLowerCase()}</Unbroken>,
              ])}
            </Text>
          )}
          {delivery !== '' && <Text style={small}>{delivery}</Text>}
          {line.enableSoldAndDeliveredBy && line.sellerName && (
            <SoldAndDeliveredBy sellerName={line.sellerName} deliveredBy={line.deliveredBy} />
          )}
        </View>
      </LoadingWrapper>
      {children}
    </FadeIn>
  )
}
type BasketProductCellProps = Partial<BasketLineView> & {
  /** The line's index in the list: lines fade in one after another. */
  index?: number
  /** The whole cart is picked up in a store. */
  isPickUpInStore?: boolean
  enableSoldAndDeliveredBy?: boolean
  enableProductDiff?: boolean
  /**
   * Just an explicit false turns the press off; left undefined, the product can be pressed.
   */
  enableProductLink?: boolean
  onClick?: () => void
  children?: ReactNode
}

/**
 * Returns an empty string where there is nothing to say, which the cell checks before it draws the
 * text.
 */
function deliveryText({ freightTimeMessage, productType, isPickUpInStore }: BasketProductCellProps) {
  if (!freightTimeMessage || isPickUpInStore) return ''
  // Any type but "PHYSICAL", also an undefined one, waits for the payment instead of a carrier. A
  // "VIRTUAL" product with "até 3 dias úteis" therefore shows "após aprovação do pagamento", but
  // it still needs a non-empty `freightTimeMessage` to get this far.
  const time = productType === 'PHYSICAL' ? freightTimeMessage : 'após aprovação do pagamento'
  return getLocale().freight.delivery + time
}

const cell: ViewStyle = { backgroundColor: 'white', paddingBottom: 5 }
const warned: ViewStyle = { paddingBottom: 20 }
const product: ViewStyle = { flexDirection: 'row', padding: 12, gap: 12 }
const column: ViewStyle = { flex: 1, gap: 4 }
const small: TextStyle = { fontSize: 14, lineHeight: 18 }
