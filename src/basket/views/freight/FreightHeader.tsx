import { useState } from 'react'
import { View, type ViewStyle } from 'react-native'
import { gate } from '../../../core/timing'
import { LoadingWrapper } from '../../theme/LoadingWrapper'
import { FreightBox, type FreightBoxProps } from './FreightBox'
import { ShipFromStoreBanner } from './ShipFromStoreBanner'

/** The head of the classic basket: its delivery, and what a nearby store offers instead. */
export function FreightHeader({ selectedFreightDetailsProps, onNavigate, ...header }: FreightHeaderProps) {
  const [mayNavigate] = useState(() => gate(500, { waitsForQuiet: true }))
  if (header.freightStatus === 'NOT_REQUESTED') return null
  const box = <FreightBox {...selectedFreightDetailsProps} freightBoxState={header.freightBoxState} />
  const isFixed = !header.physicalProduct || header.isPickupInStoreElegible
  return (
    <>
      {isFixed ? (
        <View style={card}>{box}</View>
      ) : (
        <LoadingWrapper onPress={() => mayNavigate() && onNavigate()} style={card}>
          {box}
        </LoadingWrapper>
      )}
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
    </>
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
}

const card: ViewStyle = {
  minHeight: 65,
  justifyContent: 'center',
  padding: 12,
  marginBottom: 10,
  borderRadius: 4,
  backgroundColor: 'white',
}
