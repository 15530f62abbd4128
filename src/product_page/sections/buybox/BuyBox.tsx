import {
  useChoice,
  useMainOffer,
  useOffers,
  usePickUpStoreMainOffer,
  usePickUpStoreOffers,
} from '../../store/productHooks'
import { buyBoxState } from './buyBoxState'
import { SoldOut } from './purchase/BuyArea'
import { StandardBuyBox } from './StandardBuyBox'
import { UnavailableChoice } from './UnavailableChoice'

/** Who sells the product, what it costs and how to pay, and the button that buys it. */
export function BuyBox({ productId }: { productId: string }) {
  const offers = useOffers(productId)
  const pickUpStoreOffers = usePickUpStoreOffers(productId)
  const { offer: mainOffer } = useMainOffer(productId)
  const pickUpStoreMainOffer = usePickUpStoreMainOffer(productId)
  const { variations, selectedVars } = useChoice(productId)
  const sale = { offers, pickUpStoreOffers, mainOffer, pickUpStoreMainOffer, variations, selectedVars }
  switch (buyBoxState(sale)) {
    case 'soldOut':
      return <SoldOut />
    case 'unavailable':
      return <UnavailableChoice selectedVars={selectedVars} />
    case 'open':
      return <StandardBuyBox productId={productId} />
  }
}
