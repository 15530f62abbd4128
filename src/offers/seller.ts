import { address } from '../platform/address'

export type Seller = { readonly id?: string; readonly name?: string }
/** What a shop's settings say of its sellers: the ids of the group and of its chain of stores, names and pictures. */
type SellerSettings = {
  readonly sellerId: string
  readonly sellerPickupStore: string
  readonly brandName: string
  readonly brandLogo: string
  readonly imagesDomain: string
}
type SellerQuestion<Setting extends keyof SellerSettings> = {
  configuration: Pick<SellerSettings, Setting>
  seller?: Seller
}

/** Seller id of the group itself. */
export const ownSellerId = '41820937000152'

export const isSellerQarv = ({ configuration, seller }: SellerQuestion<'sellerId'>) =>
  seller?.id === configuration.sellerId

export const isPickupStoreSeller = ({ configuration, seller }: SellerQuestion<'sellerPickupStore'>) =>
  seller?.id === configuration.sellerPickupStore

export const getSellerLogo = ({
  configuration,
  seller,
}: SellerQuestion<'sellerId' | 'brandLogo' | 'imagesDomain'>) =>
  isSellerQarv({ configuration, seller })
    ? configuration.brandLogo
    : configuration.imagesDomain + address`/marketplace/logo/grande/${seller?.id ?? ''}.jpg`

export const getSellerName = ({ configuration, seller }: SellerQuestion<'sellerId' | 'brandName'>) =>
  isSellerQarv({ configuration, seller }) ? configuration.brandName : seller?.name

type Lines = readonly { readonly sellerId?: string }[]
/** Whether the group itself sells any of the products. */
export const is1PProduct = (lines: Lines) => lines.some(({ sellerId }) => sellerId === ownSellerId)
export const is3PProduct = (lines: Lines) => !is1PProduct(lines)
