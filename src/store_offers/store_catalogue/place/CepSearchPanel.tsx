/*
 * Reduces what is typed to at most eight digits and, once all eight are there, mounts
 * `FoundPlace`, which loads the address. Each load that isn't aborted is reported through
 * `onSearchResultReceived`, while a press on the found card goes through `useDelayedChoice` before
 * it reaches `onResultCardPress`. A number without an address and a failed request are kept apart
 * on the way, because the first gets a message and the second a button to retry.
 */
import { useState } from 'react'
import { Keyboard, ScrollView, View, type TextStyle, type ViewStyle } from 'react-native'
import { LoadingSpinner, Text } from '../../../brand_views'
import { ElevatedCard } from '../../../content_blocks'
import { CepService } from '../../../core/api'
import { BrandManager } from '../../../core/brand'
import { orElse } from '../../../core/failures'
import { useLoad } from '../../../core/loading'
import { InputMask } from '../../../design_kit'
import { removeCepMask } from '../../../offers'
import { margin, pageColor, title } from '../parts/looks'
import { StoreConnectionError } from '../parts/StoreConnectionError'
import type { SourceLocation } from '../state/records'
import { cepLocation } from './locations'
import { PlaceCard } from './PlaceCard'
import { useDelayedChoice } from './useDelayedChoice'

/** Finds the address of a postal code as soon as its digits are there, also out of a pasted "01310-100". */
export function CepSearchPanel(props: CepSearchPanelProps) {
  const { selectedSourceLocation, onResultCardPress } = props
  // Holds digits without the hyphen; its length decides whether a result is shown.
  const [cep, setCep] = useState('')
  const { chosen, choose, drop } = useDelayedChoice(selectedSourceLocation?.text)

  function type(text: string) {
    // The cut keeps the length from passing eight, which the checks for exactly eight rely on.
    // "01310-1009" becomes "01310100".
    const digits = removeCepMask(text).slice(0, 8)
    // If just the mask's characters differ, the number is the same, and a choice already made for
    // it must not be dropped.
    if (digits === cep) return
    setCep(digits)
    // The choice belonged to the previous number, so it is given up as soon as the digits change.
    drop()
    if (digits.length === 8) Keyboard.dismiss()
  }
  return (
    <ScrollView keyboardShouldPersistTaps="handled" style={page}>
      <ElevatedCard style={card}>
        <Text style={title}>Encontre a loja mais perto de você</Text>
        <InputMask
          mask="00000-000"
          onChangeText={type}
          hint="Digite o CEP (somente os números)"
          accessibilityLabel="Digite o CEP (somente os números)"
          keyboardType="numeric"
          autoFocus
          autoComplete="off"
        />
      </ElevatedCard>
      {cep.length === 8 && (
        <FoundPlace
          {...props}
          cep={cep}
          chosen={chosen}
          onPress={(place) => choose(place.text, () => onResultCardPress(place))}
        />
      )}
    </ScrollView>
  )
}
type CepSearchPanelProps = {
  /** The path of the configuration for its services. */
  featurePathOnAppConfig: string
  selectedSourceLocation?: SourceLocation
  /**
   * `found` is false both for a number without an address and for a request that failed.
   */
  onSearchResultReceived: (result: { cep: string; found: boolean }) => void
  onResultCardPress: (location: SourceLocation) => void
}

/**
 * Mounted with eight digits only, so it never asks for part of a number. `cep` is also the key of
 * the load, which ties the result to that number.
 */
function FoundPlace({ cep, chosen, onPress, ...panel }: FoundPlaceProps) {
  const { featurePathOnAppConfig: path, onSearchResultReceived } = panel
  const { state, reload } = useLoad(cep, async (signal) => {
    // A failed request ends as undefined, while `findPlace` gives null for an answer without a
    // usable address. The steps below depend on this difference.
    const place = await orElse('getAddressFromCep error: ', undefined, () => findPlace(path, cep))
    // Stands before the throw, so that a failed request is reported too. An aborted load reports
    // nothing, as its number is no longer the one asked for.
    if (!signal.aborted) onSearchResultReceived({ cep, found: Boolean(place) })
    // `orElse` has already taken the error, so a new one is thrown to bring the load into its
    // failed state, which offers the retry.
    if (place === undefined) throw new Error('CEP sem resposta')
    return place
  })
  if (state.status === 'failed') return <StoreConnectionError onRetry={reload} />
  if (state.status === 'loading')
    return (
      <View style={{ height: 120 }}>
        <LoadingSpinner color={BrandManager.colors.primary} />
      </View>
    )
  // Undefined has thrown above, so this is either a place or null for "no address".
  const place = state.data
  if (!place) return <Text style={nothing}>Nenhum endereço encontrado com o CEP informado.</Text>
  // Places are compared by their text, the same value that `choose` gets when the card is pressed.
  return <PlaceCard text={place.text} selected={place.text === chosen} onPress={() => onPress(place)} />
}
type FoundPlaceProps = Pick<CepSearchPanelProps, 'featurePathOnAppConfig' | 'onSearchResultReceived'> & {
  cep: string
  /** The text of the place that is chosen. */
  chosen?: string
  onPress: (place: SourceLocation) => void
}

/** The place of a postal code. An answer without a city counts as none, since no store can be found with it. */
async function findPlace(path: string, cep: string) {
  // An error isn't caught here; it goes up to the `orElse` in `FoundPlace`.
  const address = await new CepService(path).getAddressFromCep(cep)
  return address?.city ? cepLocation(cep, address) : null
}

const page: ViewStyle = { flex: 1, backgroundColor: pageColor }
const card: ViewStyle = { flexGrow: 0, margin, padding: 16, gap: 12 }
const nothing: TextStyle = { margin, fontSize: 14, color: '#666', textAlign: 'center' }
