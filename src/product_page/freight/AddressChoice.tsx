/*
 * Offers two ways to set the postal code: a radio for each saved address, and a field for another
 * code. A saved address only changes the chosen code, while a typed one asks for a quote of the
 * product. Both call onChosen at once, without waiting for what they dispatched.
 */
import type { ViewStyle } from 'react-native'
import { Radio, Text, Title, View } from '../../design_kit'
import { maskCep, removeCepMask } from '../../offers'
import { choosePostalCode } from '../place/postalCode'
import { useCep } from '../store/pageHooks'
import { useBundleProduct, useSelectedRecommendation } from '../store/productHooks'
import type { SavedAddress } from '../store/session/customer'
import { usePageDispatch, usePageState } from '../store/usePageState'
import { PickupCepInput } from '../place/PickupCepInput'
import { getExtraProduct } from './freightLines'
import { quoteBuyBox } from './quoteBuyBox'

export function AddressChoice({ productId, onChosen }: AddressChoiceProps) {
  const dispatch = usePageDispatch()
  // An empty string stands for no code yet, which leaves the field blank.
  const cep = useCep() ?? ''
  const addresses = usePageState(({ session }) => session.customer.addresses.results)
  const selected = useSelectedRecommendation(productId)
  // The extra product comes from the selected recommendation and the bundle product, and goes
  // along with the quote of a typed code.
  const extraProduct = getExtraProduct(selected, useBundleProduct(productId))

  // The flag tells the action that the code belongs to an address. An address without a code
  // passes an empty string.
  function choose({ zipCode = '' }: SavedAddress) {
    void dispatch(choosePostalCode(zipCode, { isOfAddress: true }))
    onChosen()
  }
  function type(typed: string) {
    // The current code asks for no new quote, and onChosen isn't called either.
    if (typed === cep) return
    void dispatch(quoteBuyBox(productId, typed, extraProduct))
    onChosen()
  }
  return (
    <View style={parts}>
      <Title spacing={null}>Endereços cadastrados</Title>
      <View accessibilityRole="radiogroup">
        {addresses.map((address, place) => (
          <Radio
            key={address.id ?? place}
            checked={removeCepMask(address.zipCode) === cep}
            onPress={() => choose(address)}
          >
            <AddressLines address={address} />
          </Radio>
        ))}
      </View>
      <PickupCepInput cep={cep} label="calcular frete e prazo:" placeholder="Ex: 00000-000" onChange={type} />
    </View>
  )
}
type AddressChoiceProps = { productId: string; onChosen: () => void }

const AddressLines = ({ address: { name, zipCode, neighborhood, city, ...street } }: AddressLinesProps) => (
  <View style={lines}>
    {name && <Text strong>{name}</Text>}
    <Text size="xs">{listed(street.address, street.number, street.additionalInfo)}</Text>
    <Text size="xs">{listed(neighborhood, city)}</Text>
    <Text size="xs">{maskCep(removeCepMask(zipCode))}</Text>
  </View>
)
type AddressLinesProps = { address: SavedAddress }

/**
 * Drops missing and empty parts before joining, so no stray comma is left: "Rua A", undefined and
 * "apto 2" give "Rua A, apto 2".
 */
const listed = (...parts: (string | undefined)[]) => parts.filter(Boolean).join(', ')

const parts: ViewStyle = { gap: 15 }
const lines: ViewStyle = { gap: 2, paddingVertical: 5 }
