/*
 * Renders the basket's product list in the states that the gallery shows, made from the two sample
 * lines `phone` and `coffee`. `Lines` supplies a full set of props whose handlers do nothing, and
 * a specimen passes just those that bring about its state.
 */
import type { ComponentProps } from 'react'
import { BasketProductList } from '../../../src/basket/views/lines/BasketProductList'
import { QuantityModal } from '../../../src/basket/views/lines/QuantityModal'
import { useTheme } from '../../../src/design_kit'
import { InBasket } from '../InBasket'
import { coffee, phone } from '../sampleLines'
import type { Specimens } from '../specimen'

const nothing = () => undefined

/**
 * The spread stands last, so that a specimen's props win over the defaults, as `isLogged={false}`
 * does for the visitor. `onChangeQuantity` and `onRemoveService` return a handler instead of being
 * one.
 */
const Lines = (list: Partial<ComponentProps<typeof BasketProductList>>) => (
  <InBasket>
    <BasketProductList
      lines={[]}
      brand={useTheme().brand}
      modalProps={{ showModal: nothing, hideModal: nothing }}
      onChangeQuantity={() => nothing}
      onRemove={nothing}
      onRemoveService={() => nothing}
      onFavorite={nothing}
      enableProgressiveDiscount
      enableProductDiff
      enableSoldAndDeliveredBy
      isLogged
      {...list}
    />
  </InBasket>
)

/**
 * Turns the other two flags off, so that the line counts as a gift alone.
 */
const gift = { ...coffee, isPrime: false, isPresale: false, isGiftProduct: true, quantity: 1 }

export const specimens: Specimens = {
  'with services, and on subscription before its launch': <Lines lines={[phone, coffee]} />,
  'sold out, for a customer and for a visitor': (
    <>
      <Lines lines={[{ ...phone, quantity: 0 }]} />
      <Lines lines={[{ ...coffee, quantity: 0 }]} isLogged={false} />
    </>
  ),
  'with warnings': (
    <Lines lines={[{ ...phone, services: [], warnings: ['CANT_DELIVER', 'DELIVER_AT_CORREIOS'] }]} />
  ),
  'a gift': <Lines lines={[gift]} />,
  loading: <Lines isLoading lines={[phone, coffee]} />,
  'the quantities to choose from': (
    <InBasket style={{ height: 400, paddingTop: 0 }}>
      <QuantityModal quantityOptions={phone.quantityOptions} onQuantitySelected={nothing} />
    </InBasket>
  ),
}
