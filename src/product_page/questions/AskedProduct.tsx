import { formatFloat, ProductCard } from '../../design_kit'
import { useShownPictures } from '../gallery/useShownPictures'
import { openAlone } from '../store/navigation'
import { useMainOffer, useOffers, useProduct } from '../store/productHooks'
import { usePageDispatch } from '../store/usePageState'

/** The product that a question is about. A tap replaces the question with the product's page. */
export function AskedProduct({ productId }: { productId: string }) {
  const dispatch = usePageDispatch()
  const { name, rating } = useProduct(productId) ?? {}
  const { small, medium } = useShownPictures(productId)[0] ?? {}
  const { offer } = useMainOffer(productId)
  const prices = useOffers(productId).flatMap(({ salesPrice }) => salesPrice ?? [])
  const price = offer?.salesPrice ?? prices.toSorted((one, other) => one - other)[0]
  return (
    <ProductCard
      variant="horizontal"
      name={name}
      image={{ small: medium ?? undefined, extraSmall: small ?? undefined }}
      ratingAverage={rating?.average ?? 0}
      offerPrice={formatFloat(price) ?? undefined}
      placeholder={false}
      onPress={() => dispatch(openAlone('produto', { id: productId }))}
    />
  )
}
