import { useState, type ReactNode } from 'react'
import { gate } from '../../../core/timing'
import { FreightBand } from './FreightBand'
import { FreightBox, type FreightBoxProps } from './FreightBox'
import { FreightCard } from './FreightCard'
import { ShipFromStoreBanner } from './ShipFromStoreBanner'

/** The header of the classic basket: its delivery, and a nearby store's offer. */
export function FreightHeader({
  selectedFreightDetailsProps,
  onNavigate,
  children,
  ...header
}: FreightHeaderProps) {
  const [mayNavigate] = useState(() => gate(500, { waitsForQuiet: true }))
  if (header.freightStatus === 'NOT_REQUESTED') return null
  const { freightBoxState, physicalProduct, isPickupInStoreElegible } = header
  // If a store ships the order, the customer can always change that, whatever else is in the cart.
  const isOpen = freightBoxState === 'SHIP_FROM_STORE' || (physicalProduct && !isPickupInStoreElegible)
  return (
    <FreightBand>
      <FreightCard onPress={isOpen ? () => mayNavigate() && onNavigate() : undefined}>
        <FreightBox {...selectedFreightDetailsProps} freightBoxState={freightBoxState} />
      </FreightCard>
      {children}
      {header.shouldShowShipFromStoreBanner && (
        <ShipFromStoreBanner
          price={header.shipFromStorePrice}
          isToday={header.isShipFromStoreTodayEnabled}
          onSelect={() => {
            header.onSelectShipFromStore()
            onNavigate()
          }}
        />
      )}
    </FreightBand>
  )
}
type FreightHeaderProps = {
  freightStatus: string
  freightBoxState: FreightBoxProps['freightBoxState']
  selectedFreightDetailsProps: FreightBoxProps
  physicalProduct: boolean
  isPickupInStoreElegible: boolean
  shouldShowShipFromStoreBanner: boolean
  isShipFromStoreTodayEnabled: boolean
  shipFromStorePrice: number
  onSelectShipFromStore: () => void
  /** Opens the choice of delivery. */
  onNavigate: () => void
  /** Stands below the card. */
  children?: ReactNode
}
