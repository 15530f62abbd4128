import { Text } from '../../design_kit'
import type { ProductFreightOption } from '../store/entities/freightRecord'
import { useFeature } from '../store/pageHooks'

/** What a delivery costs, under what it cost before a promotion. */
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
