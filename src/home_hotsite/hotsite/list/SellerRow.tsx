import { ContentKit } from '../../../content_engine'
import { BrandManager } from '../../../core/brand'
import { useHotsiteState } from '../state/HotsitePage'

type SellerInfo = {
  seller?: {
    details?: { success?: boolean }
    result?: { name?: string; description?: string; policy?: unknown; image?: { main?: string } }
  }
  rating?: { result?: { score?: number } }
}

/** Who sells on this page; a store inside the shop introduces itself without its picture. */
export function SellerRow({ isStore = false }) {
  const { seller, rating } = useHotsiteState(({ sellerInfo }) => (sellerInfo ?? {}) as SellerInfo)
  if (!seller?.details?.success) return null
  const { name, description, policy, image } = seller.result ?? {}
  const common = { brand: BrandManager.brand, name, description, policy, banner: false }
  return isStore ? (
    <ContentKit.StoreInStoreInfo {...common} />
  ) : (
    <ContentKit.SellerHeader {...common} logo={image?.main} score={rating?.result?.score} />
  )
}
