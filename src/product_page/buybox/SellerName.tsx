import { getSellerName, isSellerQarv, type OfferRecord } from '../../offers'
import { Text } from '../../design_kit'
import { useConfiguration } from '../store/pageHooks'

/** Who sells an offer: the brand itself for the group's own, else the seller in lower case. */
export function SellerName({ offer }: { offer?: OfferRecord }) {
  const configuration = useConfiguration()
  const seller = offer?._embedded?.seller
  if (!offer) return null
  const name = getSellerName({ configuration, seller })
  return <Text strong>{isSellerQarv({ configuration, seller }) ? name : name?.toLowerCase()}</Text>
}
