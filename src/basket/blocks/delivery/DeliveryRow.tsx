import { useRunningConfig } from '../../session/queryCache'
import { changeCase } from '../../store/changeCase'
import { useBasketState } from '../../store/useBasketState'
import { createAddress, formatCepWithDash } from '../../texts/addressLines'
import { getLocale } from '../../texts/getLocale'
import { useBasketTheme } from '../../theme/BasketThemeProvider'
import { FreightLocation, FreightTitle } from '../../views/freight/FreightTitle'
import { PlaceAndTime } from '../../views/freight/PlaceAndTime'
import { getFreightTimeMessage, type BffDeliveryPayload } from './deliveryPayload'

/** The chosen place and its delivery time; before a choice an invitation to make it. */
export function DeliveryRow({ behaviour, payload }: { behaviour: string; payload: BffDeliveryPayload }) {
  const { textTransform } = useBasketTheme()
  const time = getFreightTimeMessage(payload, useRunningConfig(), useBasketState())
  const place = placeOf(behaviour, payload)
  if (place !== undefined) return <PlaceAndTime place={place} time={changeCase(textTransform, time.trim())} />
  return (
    <>
      <FreightTitle>Calcule o frete e prazo</FreightTitle>
      <FreightLocation>CEP</FreightLocation>
    </>
  )
}

function placeOf(behaviour: string, { address, zipCode }: BffDeliveryPayload) {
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
