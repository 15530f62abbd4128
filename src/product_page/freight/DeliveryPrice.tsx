import { Text } from '../../design_kit'
import type { ProductFreightOption } from '../store/entities/freightRecord'
import { useFeature } from '../store/pageHooks'

/** The price of a delivery, below its price before a promotion. */
export function DeliveryPrice({ option }: { option: ProductFreightOption }) {
  const { formattedPrice, formattedPriceWithoutPromotion: before } = option
  const hasDiscount = useFeature('freightWithDiscount') && before
  return (
    <>
      {hasDiscount && (
        <Text lineThrough style={{ fontSize: 12 }}>
          {before}
        </Text>
      )}
      <Text>{formattedPrice}</Text>
    </>
  )
}
