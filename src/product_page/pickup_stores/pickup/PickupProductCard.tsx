/*
 * Sums up a store offer in a horizontal product card. Name and picture come from the product,
 * while price, instalments and cashback come from the offer's summary.
 */
import { formatMoney, ProductCard } from '../../../design_kit'
import type { OfferRecord } from '../../../offers'
import { useShownPictures } from '../../gallery/useShownPictures'
import { useProduct } from '../../store/productHooks'
import { storeOfferSummary } from '../storeOfferSummary'

export function PickupProductCard({ productId, offer }: { productId: string; offer: OfferRecord }) {
  const product = useProduct(productId)
  // Only the first shown picture is used. No picture, or a null medium size, ends up as undefined.
  const [picture] = useShownPictures(productId)
  // Without cashback the card gets no such text. With a rate of 5, the highlighted part reads "
  // (5% de volta)".
  const { price, plan, cashback } = storeOfferSummary(offer)
  return (
    <ProductCard
      variant="horizontal"
      image={{ medium: picture?.medium ?? undefined }}
      name={product?.name}
      currency={false}
      offerPrice={price}
      installment={plan}
      ivu={
        cashback
          ? {
              text: `receba ${formatMoney(cashback.value)}`,
              highlight: ` (${cashback.rate}% de volta)`,
            }
          : undefined
      }
      productInfo="Sem Frete"
      topInfo={false}
      placeholder={false}
    />
  )
}
