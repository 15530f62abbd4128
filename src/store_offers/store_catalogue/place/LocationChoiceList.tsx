/*
 * Puts the ways to name a place into one scrolling list with a single marked choice. The device's
 * position and the customer's addresses both end in `take`, which hands the text and a callback to
 * `useDelayedChoice`; the card for the postal code leads away through `onManualAddressCardPress`
 * instead. Both sections compare their texts with the same `chosen`, so marking a place in one
 * takes the mark from the other.
 */
import { Image, ScrollView, View, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../../brand_views'
import { ElevatedCard } from '../../../content_blocks'
import { margin, pageColor, title } from '../parts/looks'
import { SectionHeader } from '../parts/SectionHeader'
import type { SourceLocation } from '../state/records'
import { CustomerAddresses } from './CustomerAddresses'
import { PlaceCard } from './PlaceCard'
import { useDelayedChoice } from './useDelayedChoice'
import { useDeviceLocation } from './useDeviceLocation'

/** The ways to say where one is: by postal code, by the device's position, or with an address of one's own. */
export function LocationChoiceList(props: LocationChoiceListProps) {
  const { featurePathOnAppConfig, manualAddressCardTitle, selectedSourceLocation, trackAddAddress } = props
  const { chosen, choose, drop } = useDelayedChoice(selectedSourceLocation?.text)
  // While this gives no place, its section is left out and the other ways work without it.
  const here = useDeviceLocation(featurePathOnAppConfig)
  // `onLocationPress` is handed over as a callback and not called here, so the hook decides when
  // it runs and `drop` can give the choice up.
  const take = (location: SourceLocation) => choose(location.text, () => props.onLocationPress(location))
  function typeCep() {
    // Comes before leaving, since a place pressed just before could otherwise still be reported
    // while the customer goes on to type a number.
    drop()
    props.onManualAddressCardPress()
  }
  return (
    <ScrollView style={page} contentContainerStyle={{ paddingBottom: margin }}>
      <ElevatedCard style={card} onPress={typeCep}>
        <Text style={title}>{manualAddressCardTitle}</Text>
        <View style={field}>
          <Text style={hint}>Digite o CEP</Text>
        </View>
      </ElevatedCard>
      {here && (
        <>
          <SectionHeader title="use sua localização" />
          <PlaceCard
            icon={<Image source={globalThis.assets.gps} style={{ width: 24, height: 24 }} />}
            text={here.text}
            lines={2}
            selected={here.text === chosen}
            onPress={() => take(here)}
          />
        </>
      )}
      <CustomerAddresses
        featurePath={featurePathOnAppConfig}
        chosen={chosen}
        onChoose={take}
        onAdd={trackAddAddress}
      />
    </ScrollView>
  )
}
type LocationChoiceListProps = {
  /** The path of the configuration for its services. */
  featurePathOnAppConfig: string
  manualAddressCardTitle: string
  /**
   * Its text gives the mark to start with.
   */
  selectedSourceLocation?: SourceLocation
  onManualAddressCardPress: () => void
  /** A position or an address was chosen. */
  onLocationPress: (location: SourceLocation) => void
  /**
   * Gets the id of an address just added. Adding doesn't choose it: that takes a press on its
   * card.
   */
  trackAddAddress: (addressId: string) => void
}

const page: ViewStyle = { flex: 1, backgroundColor: pageColor }
const card: ViewStyle = { flexGrow: 0, margin, padding: 16, gap: 12 }
/**
 * Looks like an input but is a plain view. The card around it takes the press, and the typing
 * happens elsewhere.
 */
const field: ViewStyle = {
  height: 44,
  paddingHorizontal: 12,
  justifyContent: 'center',
  borderWidth: 1,
  borderRadius: 4,
  borderColor: '#ccc',
}
const hint: TextStyle = { fontSize: 14, color: '#767676' }
