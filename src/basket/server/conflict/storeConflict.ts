import { fieldsOf, listOf, readText } from '../../../core/answers'
import type { BffComponent } from '../../bff/protocol'
import { runningConfig } from '../../session/queryCache'
import { childrenOf } from '../../bff/readers'

type ConflictProduct = { image?: string; name?: string }
type ConflictPayload = {
  products?: ConflictProduct[]
  /** Sent back to the session unchanged. */
  productsToBeRemoved?: unknown
  storeUrl?: string
  sellerId?: string
  sellerStoreId?: string
}
const readConflict = fieldsOf<ConflictPayload>({
  products: listOf<ConflictProduct>({ image: readText, name: readText }),
  storeUrl: readText,
})
const payloadOf = (component?: BffComponent) => readConflict(component?.payload)

/** The options if products can't be ordered together: to keep those of one store, or all others. */
export function getStoreConflictProps(conflict: BffComponent) {
  const options = childrenOf(conflict)
  const online = payloadOf(options.find(({ behaviour }) => behaviour === 'ONLINE'))
  const o2oConflictsProps = options
    .filter(({ behaviour }) => behaviour === 'O2O')
    .map((option) => ({ ...storeDefaults, ...payloadOf(option), id: option.id ?? '' }))
  return {
    onlineConflictProps: {
      onlineProducts: online.products ?? [],
      onlineProductsToBeRemoved: online.productsToBeRemoved ?? '',
    },
    o2oConflictsProps,
    getO2oResolveConflictPayload(id: string) {
      const { sellerId, sellerStoreId, productsToBeRemoved } =
        o2oConflictsProps.find((store) => store.id === id) ?? storeDefaults
      const freightOptionId = runningConfig().queryParams?.preferredFreightOptionId ?? ''
      return { sellerId, sellerStoreId, productsToBeRemoved, freightOptionId }
    },
  }
}
export type StoreConflict = ReturnType<typeof getStoreConflictProps>['o2oConflictsProps'][number]

const storeDefaults = {
  storeUrl: '',
  products: [] as ConflictProduct[],
  productsToBeRemoved: '' as unknown,
  sellerId: '',
  sellerStoreId: '',
}
