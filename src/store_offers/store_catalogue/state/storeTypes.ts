import type { StoreType } from './records'

export const storeTypes: readonly [StoreType, ...StoreType[]] = [
  { id: 'SHIP_FROM_STORE', name: 'receba em casa', contract: 'shipstore', freightOptionId: 'EXPRESS' },
  {
    id: 'PICK_UP_IN_STORE',
    name: 'pegue na loja',
    contract: 'pickstore',
    freightOptionId: 'PICK_UP_IN_STORE',
  },
]
export const storeTypeNames = storeTypes.map(({ name }) => name)
