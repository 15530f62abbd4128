import { useEffect, useEffectEvent } from 'react'
import { View } from 'react-native'
import type { BffScreenResponse } from '../bff/protocol'
import { getBffComponent } from '../bff/readers'
import { BFF_COMPONENTS, BFF_SCREENS, QUERY_STATUS } from '../bff/vocabulary'
import { setUserLocationFromComponent } from '../services/userLocation'
import { useBffScreen, useHasSessionMeta } from '../session/useBffScreen'
import { useCreateBffSession } from '../session/useCreateBffSession'
import { basketStore } from '../store/basketStore'
import { createFreightOptionSelectedAction } from '../store/freight'
import { showModalAction } from '../store/modal'
import { BasketStatusBar } from '../theme/BasketStatusBar'
import { ConnectionFailurePage } from '../views/ConnectionFailurePage'
import { BasketContent } from './BasketContent'
import { BasketSkeleton } from './BasketSkeleton'
import { StoreConflictDialog } from './conflict/StoreConflictDialog'
import { readDelivery } from './delivery/deliveryPayload'

const { BASKET } = BFF_SCREENS

/** The basket that its back end describes. */
export const BasketScreen = () => (
  <View style={{ flex: 1, backgroundColor: '#f1f1f1' }}>
    <BasketStatusBar />
    <BasketScreenContainer />
  </View>
)

/** Opens the session, or goes on with the one that is open. */
export function BasketScreenContainer() {
  const { data, status, refetch } = useBffScreen(BASKET, { dontAllowEmptyComponents: true })
  const hasSession = useHasSessionMeta(BASKET)
  const session = useCreateBffSession({ dontAllowEmptyComponents: true, onSuccess: showConflict })
  const openSession = useEffectEvent(() => {
    if (!hasSession) void session.refetch({ cancelRefetch: false })
  })
  useEffect(() => openSession(), [])
  const delivery = getBffComponent(BFF_COMPONENTS.DELIVERY.REL)(data?.components)
  const { freightOptionId, zipCode, address } = readDelivery(delivery.payload)
  // The component may keep its id while its place changes.
  const place = [delivery.id, zipCode, address?.id].join()
  const takeOver = useEffectEvent((_place: string) => {
    void setUserLocationFromComponent(delivery)
    markWay(freightOptionId)
  })
  useEffect(() => takeOver(place), [place])
  useEffect(() => markWay(freightOptionId), [freightOptionId])

  if (session.isError && !session.isFetching)
    return <ConnectionFailurePage tryAgain={() => void session.refetch()} />
  if (status === QUERY_STATUS.ERROR) return <ConnectionFailurePage tryAgain={() => void refetch()} />
  if (status === QUERY_STATUS.SUCCESS) return <BasketContent answer={data} onRefresh={() => void refetch()} />
  return <BasketSkeleton />
}

/** The choice of delivery starts from the way that the session goes by; a new place forgets it. */
function markWay(optionId?: string | null) {
  if (optionId) basketStore.dispatch(createFreightOptionSelectedAction(optionId))
}

/** A basket that can't be bought whole asks at once what to keep; the back key doesn't close that. */
function showConflict({ components }: BffScreenResponse) {
  const conflict = getBffComponent(BFF_COMPONENTS.O2O_CONFLICT_MODAL)(components)
  const stay = () => undefined
  if (conflict.rel)
    basketStore.dispatch(
      showModalAction(<StoreConflictDialog conflictModalComponent={conflict} />, { closeHandler: stay }),
    )
}
