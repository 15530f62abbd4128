import { useRunningConfig } from '../../session/queryCache'
import { changeCase } from '../../store/changeCase'
import { useBasketState } from '../../store/useBasketState'
import { createAddress, formatCepWithDash } from '../../texts/addressLines'
import { getLocale } from '../../texts/getLocale'
import { useBasketTheme } from '../../theme/BasketThemeProvider'
import { PlaceAndTime } from '../../views/freight/PlaceAndTime'
import { NoPlaceYet } from '../../views/freight/PlainDelivery'
import { getFreightTimeMessage, type BffDeliveryPayload } from './deliveryPayload'

/** The delivery's place and time, or a prompt if no place is chosen yet. */
export function DeliveryRow({ behaviour, payload }: { behaviour: string; payload: BffDeliveryPayload }) {
  const { textTransform } = useBasketTheme()
  const time = getFreightTimeMessage(payload, useRunningConfig(), useBasketState())
  const place = placeOf(behaviour, payload)
  if (place === undefined) return <NoPlaceYet />
  return <PlaceAndTime place={place} time={changeCase(textTransform, time.trim())} />
}

/** The delivery's place as text; undefined if none is chosen yet. */
export function placeOf(behaviour: string, { address, zipCode }: BffDeliveryPayload) {
  const { chooseStore, chooseLocker } = getLocale().freight
  switch (behaviour) {
    case 'ADDRESS':
      return createAddress(address ?? {})
    case 'ZIPCODE':
      return formatCepWithDash(zipCode ?? '')
    case 'PICKUPINSTORE':
    case 'PICKUPINSTORESCHEDULED':
      return chooseStore
    case 'LOCKER':
    case 'LOCKERPRIME':
      return chooseLocker
    default:
      return undefined
  }
}
