import { useIsFetching, useQueries } from '@tanstack/react-query'
import { useState } from 'react'
import { NativeBridge } from '../../../core/shell'
import { isLate } from '../../../platform/http'
import { CONFLICT_RESOLUTION_TYPES, dispatchStoreConflictMetrics } from '../../session/analytics/dispatchers'
import { mayRetry } from '../../session/answers'
import { basketClient } from '../../session/basketClient'
import type { BffComponent } from '../../bff/protocol'
import { queryCache, queryKeys } from '../../session/queryCache'
import { tellFailedStep } from '../../session/tellFailedStep'
import { useBffAction } from '../../session/useBffAction'
import { BFF_ACTIONS, BFF_SCREENS, QUERY_STATUS } from '../../bff/vocabulary'
import { modalProps } from '../../store/modalProps'
import { readStores } from '../../store/readRecords'
import { createStoreAddress } from '../../texts/addressLines'
import { getLocale } from '../../texts/getLocale'
import { ConflictDialog } from '../../views/conflict/ConflictDialog'
import { getStoreConflictProps, type StoreConflict } from './storeConflict'

const { ONLINE, PICK_UP_IN_STORE } = CONFLICT_RESOLUTION_TYPES

/** Asks which products to keep: those of one store, or those that don't come from a store. */
export function StoreConflictDialog({ conflictModalComponent }: { conflictModalComponent: BffComponent }) {
  const conflict = getStoreConflictProps(conflictModalComponent)
  const { onlineProducts, onlineProductsToBeRemoved } = conflict.onlineConflictProps
  const stores = conflict.o2oConflictsProps
  const details = useStoreDetails(stores)
  const texts = getLocale().pickUpInStoreConflict
  const [chosen, setChosen] = useState<number>()
  const store = chosen === undefined ? undefined : stores[chosen]
  const [resolve, { status }] = useBffAction(BFF_SCREENS.BASKET, BFF_ACTIONS.RESOLVE_CONFLICT, {
    onMutate: () => dispatchStoreConflictMetrics(store ? PICK_UP_IN_STORE : ONLINE),
    onSuccess: modalProps.hideModal,
    onError(failure) {
      tellFailedStep(failure)
      // The products may have been removed all the same, and only a new session replaces or closes the question.
      if (isLate(failure)) void queryCache().refetchQueries({ queryKey: queryKeys.session })
    },
  })
  // The next session may ask about other products.
  const isReloading = useIsFetching({ queryKey: queryKeys.session }, queryCache()) > 0
  return (
    <ConflictDialog
      title={texts.title}
      choices={[
        ...stores.map(({ products }, place) => ({
          label: texts.keepPickUpInStore,
          emphasis: details[place]?.name,
          address: details[place]?.address && createStoreAddress(details[place].address),
          products,
        })),
        ...(onlineProducts.length ? [{ label: texts.otherProducts, products: onlineProducts }] : []),
      ]}
      chosen={chosen}
      onChoose={setChosen}
      onClose={leaveBasket}
      isLeaving={isReloading || status === QUERY_STATUS.LOADING}
      onContinue={() =>
        resolve(
          store
            ? conflict.getO2oResolveConflictPayload(store.id)
            : { productsToBeRemoved: onlineProductsToBeRemoved },
        )
      }
    />
  )
}

/** A basket in conflict can't be bought, so closing the dialog also closes the basket. */
function leaveBasket() {
  modalProps.hideModal()
  NativeBridge.Navigation.closeShellContainer()
}

/** Name and address of each store, as soon as they are known. */
const useStoreDetails = (stores: StoreConflict[]) =>
  useQueries(
    {
      queries: stores.map(({ id, storeUrl }) => ({
        queryKey: queryKeys.store(id),
        queryFn: async () => {
          const { data } = await basketClient(storeUrl).get<{ stores?: unknown }>('')
          return readStores(data.stores)[0] ?? null
        },
        retry: mayRetry,
      })),
    },
    queryCache(),
  ).map(({ data }) => data)
