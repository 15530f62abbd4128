import type { Store } from '../store/entities/storeRecord'

type Stores = readonly Store[]
const placeOf = ({ name, address }: Store) => ({ name, cep: address?.zipCode })

export const createPickupStoreSearchBody = ({ cep, result = [] }: { cep?: string; result?: Stores }) => ({
  cep,
  stores: result.map(placeOf),
  total: result.length,
})

export const createPickupStoreSearchErrorBody = ({ stores = [] }: { stores?: Stores }) => ({
  stores,
  total: stores.length,
})

export const createPickupStoreSelectBody = placeOf

export const createHasPickupStoreBody = ({ result = [] }: { result?: Stores }) =>
  result.some(({ canPickUpInStore }) => canPickUpInStore)
