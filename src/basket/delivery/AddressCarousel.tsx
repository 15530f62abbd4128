/*
 * Lays out the addresses in a carousel with a row of dots below. Two positions are kept apart: the
 * selected address, which comes from the props, and the current card, which follows the customer's
 * swipes. A new selection resets the current card and moves the carousel, while swiping or
 * pressing a dot selects nothing. Only a press on an address calls onAddressSelected.
 */
import { useEffect, useRef, useState } from 'react'
import { Pressable, View, type TextStyle, type ViewStyle } from 'react-native'
import { SnapCarousel, type SnapHandle } from '../../content_engine'
import { gate } from '../../core/timing'
import { navigateTo } from '../navigation/navigation'
import { ROUTES } from '../navigation/routes'
import { changeCase } from '../store/changeCase'
import { getLocale } from '../texts/getLocale'
import { useBasketTheme } from '../theme/BasketThemeProvider'
import { LoadingWrapper } from '../theme/LoadingWrapper'
import { Text } from '../theme/Text'
import { AddressCard, AddressCardPlaceholder, card } from './AddressCard'
import type { CarouselItem } from './carouselAddresses'
import { ErrorRow } from './ErrorRow'
import { trackPage } from './trackPage'

/** The customer's addresses side by side; the selected one stands in the middle. */
export function AddressCarousel({
  addresses,
  selectedAddressIndex,
  isLoading,
  onAddressSelected,
}: AddressCarouselProps) {
  const carousel = useRef<SnapHandle>(null)
  // Turns the -1 for "none selected" into 0, so the first card stands in the middle and its dot is
  // lit.
  const selected = Math.max(0, selectedAddressIndex)
  const [current, setCurrent] = useState(selected)
  // Remembers the selection of the last drawing, so that a change can be noticed while drawing.
  const [former, setFormer] = useState(selected)
  // When the selection goes from 1 to 3, former is still 1, so both states become 3 and React
  // draws again before anything shows. Setting former ends this; without it the condition would
  // hold on every drawing and loop.
  if (former !== selected) {
    setFormer(selected)
    setCurrent(selected)
  }
  // Moving the carousel needs its ref, which is set only after drawing, hence an effect. It
  // depends on the selection alone, so a swipe isn't undone by the next drawing.
  useEffect(() => carousel.current?.snapToItem(selected), [selected])
  // The empty list makes this run once per mount and not on each change of address.
  useEffect(() => trackPage('Carrossel'), [])
  // An empty list means a placeholder while loading and an error row afterwards. In a filled list,
  // an item with a type is the card that leads to all addresses, and the others are addresses; the
  // keys of the dots make the same distinction.
  return (
    <View style={{ paddingTop: 20 }}>
      <Text style={title}>onde deseja receber?</Text>
      {!addresses.length && (
        <View style={{ marginHorizontal: 16 }}>
          {isLoading ? (
            <AddressCardPlaceholder />
          ) : (
            <ErrorRow message={getLocale().freightErrorMessage.DEFAULT} />
          )}
        </View>
      )}
      <SnapCarousel
        ref={carousel}
        items={addresses}
        itemWidth={250}
        firstItem={selected}
        onSnapToItem={setCurrent}
        renderItem={(item, index) => (
          <View style={{ paddingHorizontal: 5 }}>
            {'type' in item ? (
              <ShowAllAddressesCard />
            ) : (
              <AddressCard address={item} addressIndex={index} onSelectAddress={onAddressSelected} />
            )}
          </View>
        )}
      />
      <View style={dots}>
        {addresses.map((item, index) => (
          <Dot
            key={'type' in item ? item.type : item.id}
            isActive={index === current}
            onPress={() => carousel.current?.snapToItem(index)}
          />
        ))}
      </View>
    </View>
  )
}
type AddressCarouselProps = {
  /**
   * May hold the card for all addresses besides the addresses themselves, and that card gets a dot
   * too.
   */
  addresses: CarouselItem[]
  /** -1 where none of them is selected. */
  selectedAddressIndex: number
  /** Whether the addresses are still loading. */
  isLoading: boolean
  onAddressSelected: (addressId: string) => void
}

function Dot({ isActive, onPress }: { isActive: boolean; onPress: () => void }) {
  const { brandColor } = useBasketTheme()
  const look = isActive ? { borderColor: brandColor, backgroundColor: brandColor } : resting
  // The dot measures 22 by 7, and the hitSlop widens the area for a press to 38 by 23.
  return (
    <Pressable hitSlop={8} onPress={onPress}>
      <View style={[dot, look]} />
    </Pressable>
  )
}

function ShowAllAddressesCard() {
  const { textTransform } = useBasketTheme()
  // Kept in state so that one gate lasts as long as the card. A gate made on each drawing would
  // know nothing of an earlier press.
  const [mayOpen] = useState(() => gate(500))
  return (
    <LoadingWrapper onPress={() => mayOpen() && navigateTo(ROUTES.ADDRESSES)} style={card}>
      <Text style={seeAll}>{changeCase(textTransform, 'Ver todos os endereços')}</Text>
    </LoadingWrapper>
  )
}

const title: TextStyle = {
  marginHorizontal: 16,
  marginBottom: 12,
  fontSize: 16,
  fontWeight: 'bold',
  color: '#333333',
}
const dots: ViewStyle = { flexDirection: 'row', justifyContent: 'center', marginTop: 12, gap: 4 }
const dot: ViewStyle = { width: 22, height: 7, borderWidth: 1, borderRadius: 4 }
/**
 * The scale makes a resting dot look smaller, about 13 wide, but leaves its place in the layout at
 * 22, so the row doesn't shift when another dot becomes active.
 */
const resting: ViewStyle = { borderColor: '#666666', opacity: 0.4, transform: [{ scale: 0.6 }] }
const seeAll: TextStyle = { fontWeight: 'bold', textAlign: 'center', color: '#333333' }
