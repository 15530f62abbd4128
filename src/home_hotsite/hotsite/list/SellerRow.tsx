import type { ComponentProps } from 'react'
import { SellerHeader, StoreInStoreInfo } from '../../../content_blocks'
import { useHotsiteState } from '../state/HotsitePageContext'

type SellerInfo = {
  seller?: {
    details?: { success?: boolean }
    result?: {
      name?: string
      description?: string
      policy?: ComponentProps<typeof SellerHeader>['policy']
      image?: { main?: string }
    }
  }
  rating?: { result?: { score?: number } }
}

/** Who sells on this page; a store inside the shop introduces itself without its picture. */
export function SellerRow({ isStore = false }) {
  const { seller, rating } = useHotsiteState(({ sellerInfo }) => (sellerInfo ?? {}) as SellerInfo)
  if (!seller?.details?.success) return null
  const { name, description, policy, image } = seller.result ?? {}
  const common = { name, description, policy }
  return isStore ? (
    <StoreInStoreInfo {...common} />
  ) : (
    <SellerHeader {...common} logo={image?.main} score={rating?.result?.score} />
  )
}
