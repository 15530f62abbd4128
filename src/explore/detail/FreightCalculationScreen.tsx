/*
 * Lets the customer choose a delivery place in two ways. A complete postal code starts a search
 * whose result arrives through the store, and the customer's own addresses are fetched when the
 * screen opens. Pressing either kind of address hands its postal code to `chooseZipCode` and
 * returns to the screen before. Typing a code alone chooses nothing.
 */
import { useEffect } from 'react'
import { Pressable, ScrollView, View } from 'react-native'
import { LoadingSpinner, ScalableText } from '../../brand_views'
import { maskCep, removeCepMask } from '../../offers'
import { showAlert } from '../../platform/alert'
import { exploreColors } from '../exploreColors'
import { exploreNavigation } from '../navigation/exploreNavigation'
import { useExplore, useExploreDispatch } from '../store/exploreStore'
import { fetchAddress, fetchCustomerAddressList } from './addressActions'
import { line, row } from './cells'
import { chooseZipCode } from './detailActions'
import { FreightCalculationCell } from './FreightCalculationCell'
import { useDetail } from './useDetail'

/** Where the product would go: a typed postal code, or one of the customer's addresses. */
export function FreightCalculationScreen() {
  const { location } = useDetail()
  const dispatch = useExploreDispatch()
  const { addresses, lastSearchedAddress: found, isSearchingAddress } = useExplore((state) => state.detail)
  // `void` keeps the promise from being returned, since React takes an effect's result for its
  // clean-up function.
  useEffect(() => void dispatch(fetchCustomerAddressList()), [dispatch])

  async function search(cep: string) {
    // The action resolves to a reason if there is something to tell the customer. The address
    // itself doesn't come back here but is read from `lastSearchedAddress`.
    const reason = await dispatch(fetchAddress(removeCepMask(cep)))
    if (reason) showAlert('', reason, [{ text: 'OK' }], { cancelable: true })
  }
  // The default covers a found address without a code, which would otherwise pass undefined on to
  // `removeCepMask`.
  const choose = (zipCode = '') => {
    // Codes may come with or without their mask, so it is removed here for both kinds of address.
    dispatch(chooseZipCode(removeCepMask(zipCode), location))
    exploreNavigation.back()
  }
  // With "handled", a tap on an address works at once even while the keyboard is open, instead of
  // only closing it. Mind the field names: a found address carries its postal code in `number`,
  // whereas in a saved one `number` is shown after the street and the code is in `zipCode`. Saved
  // codes lose their mask before they get one, so both forms look alike.
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      style={{ backgroundColor: exploreColors.ground }}
      contentContainerStyle={{ paddingVertical: 30 }}
    >
      <FreightCalculationCell onComplete={(cep) => void search(cep)} />
      {isSearchingAddress && (
        <View style={{ height: 50 }}>
          <LoadingSpinner />
        </View>
      )}
      {!isSearchingAddress && found && (
        <AddressCell
          title={found.address}
          lines={[found.complement, placeOf(found), `CEP ${maskCep(found.number ?? '')}`]}
          onPress={() => choose(found.number)}
        />
      )}
      {addresses.length > 0 && (
        <View style={[row, line, { marginTop: 30 }]}>
          <ScalableText style={{ fontSize: 16 }}>Meus Endereços</ScalableText>
        </View>
      )}
      {addresses.map((one) => (
        <AddressCell
          key={one.id}
          title={[one.address, one.number].filter(Boolean).join(' - ')}
          lines={[one.reference, placeOf(one), `CEP ${maskCep(removeCepMask(one.zipCode))}`]}
          onPress={() => choose(one.zipCode)}
        />
      ))}
    </ScrollView>
  )
}

/**
 * Leaves out what is missing: a city without a state shows alone, with no dangling dash.
 */
const placeOf = ({ city, state }: { city?: string; state?: string }) =>
  [city, state].filter(Boolean).join(' - ')

/**
 * Empty lines are dropped, so a missing complement leaves no gap. The text itself is the key, so
 * the lines of one address should differ from each other.
 */
const AddressCell = ({ title, lines, onPress }: AddressCellProps) => (
  <Pressable
    accessibilityRole="button"
    onPress={onPress}
    style={[row, line, { flexDirection: 'column', alignItems: 'flex-start', paddingVertical: 10 }]}
  >
    <ScalableText style={{ fontWeight: 'bold' }}>{title}</ScalableText>
    {lines.filter(Boolean).map((text) => (
      <ScalableText key={text} style={{ color: '#666' }}>
        {text}
      </ScalableText>
    ))}
  </Pressable>
)
type AddressCellProps = { title?: string; lines: (string | undefined)[]; onPress: () => void }
