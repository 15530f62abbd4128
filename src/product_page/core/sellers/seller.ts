import { address } from '../../../platform/address'
import type { ProductConfiguration } from '../config/productConfiguration'

export type Seller = { readonly id?: string; readonly name?: string }
type SellerQuestion = { configuration: ProductConfiguration; seller?: Seller }

/** Seller id of the group itself. */
export const ownSellerId = '41820937000152'

export const isSellerQarv = ({ configuration, seller }: SellerQuestion) =>
  seller?.id === configuration.sellerId

export const isPickupStoreSeller = ({ configuration, seller }: SellerQuestion) =>
  seller?.id === configuration.sellerPickupStore

export const getSellerLogo = ({ configuration, seller }: SellerQuestion) =>
  isSellerQarv({ configuration, seller })
    ? configuration.brandLogo
    : configuration.imagesDomain + address`/marketplace/logo/grande/${seller?.id ?? ''}.jpg`

export const getSellerName = ({ configuration, seller }: SellerQuestion) =>
  isSellerQarv({ configuration, seller }) ? configuration.brandName : seller?.name

type Lines = readonly { readonly sellerId?: string }[]
/** Whether the group itself sells any of the products. */
export const is1PProduct = (lines: Lines) => lines.some(({ sellerId }) => sellerId === ownSellerId)
export const is3PProduct = (lines: Lines) => !is1PProduct(lines)
