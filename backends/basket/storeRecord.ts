import { storeChain } from '../catalogue/sellers'
import type { StorePlace } from '../stores/places'

/** A physical store as the basket shows it. */
export const storeRecord = ({ id, name, street, number, neighborhood, zipCode }: StorePlace) => ({
  id,
  sellerId: storeChain.id,
  sellerStoreId: id,
  name,
  address: { address: street, number, neighborhood, city: 'São Paulo', state: 'SP', zipCode },
})
