import { orElse } from '../../core/failures'
import { removeCepMask } from '../../offers'
import { getUserLocation, tellShell, type UserLocation } from '../shell/userLocation'
import { queryCache, queryKeys } from './queryCache'

const keyOf = (place?: UserLocation | null) => [removeCepMask(place?.cep), place?.addressId || ''].join()
const nowhere = keyOf()

/** Remembers the place that shell and session last had in common. */
export const agreeOnPlace = (place?: UserLocation | null) =>
  void queryCache().setQueryData(queryKeys.agreedPlace, keyOf(place))

/** Tells the other screens of a place that was chosen in the basket. */
export function tellPlace(place: UserLocation) {
  agreeOnPlace(place)
  tellShell(place)
}

/** Whether the customer has since chosen a place on another screen. That place wins over the session's. */
export async function isChosenElsewhere() {
  const place = keyOf(await orElse('getUserLocation', undefined, getUserLocation))
  const agreed = queryCache().getQueryData(queryKeys.agreedPlace) ?? place
  return place !== nowhere && place !== agreed
}
