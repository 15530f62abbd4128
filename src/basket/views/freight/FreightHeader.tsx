import { useState, type ReactNode } from 'react'
import { gate } from '../../../core/timing'
import { FreightBand } from './FreightBand'
import { FreightBox, type FreightBoxProps } from './FreightBox'
import { FreightCard } from './FreightCard'
import { ShipFromStoreBanner } from './ShipFromStoreBanner'

/** The head of the classic basket: its delivery, and what a nearby store offers instead. */
export function FreightHeader({
  selectedFreightDetailsProps,
  onNavigate,
  children,
  ...header
}: FreightHeaderProps) {
  const [mayNavigate] = useState(() => gate(500, { waitsForQuiet: true }))
  if (header.freightStatus === 'NOT_REQUESTED') return null
  const { freightBoxState, physicalProduct, isPickupInStoreElegible } = header
  // What a store sends can be sent otherwise, whatever else the cart holds.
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
