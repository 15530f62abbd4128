import { useState } from 'react'
import { Keyboard, ScrollView, View, type TextStyle, type ViewStyle } from 'react-native'
import { LoadingSpinner, Text } from '../../../brand_views'
import { ElevatedCard } from '../../../content_blocks'
import { CepService } from '../../../core/api'
import { BrandManager } from '../../../core/brand'
import { orElse } from '../../../core/failures'
import { createRunner } from '../../../core/loading'
import { InputMask } from '../../../design_kit'
import { removeCepMask } from '../../../offers'
import { margin, pageColor, title } from '../parts/looks'
import type { SourceLocation } from '../state/records'
import { cepLocation } from './locations'
import { PlaceCard } from './PlaceCard'
import { useChoice } from './useChoice'

/** Finds the address of a postal code as soon as its digits are there, also out of a pasted "01310-100". */
export function CepSearchPanel(props: CepSearchPanelProps) {
  const { featurePathOnAppConfig, selectedSourceLocation, onSearchResultReceived, onResultCardPress } = props
  const [cep, setCep] = useState('')
  /** None while the search for these digits is on its way; null where it found nothing. */
  const [found, setFound] = useState<SourceLocation | null>()
  const [searches] = useState(() => createRunner(setFound))
  const { chosen, choose, drop } = useChoice(selectedSourceLocation?.text)

  async function search(digits: string) {
    const { isCurrent, write } = searches.begin()
    const address = await orElse('getAddressFromCep error: ', null, () =>
      new CepService(featurePathOnAppConfig).getAddressFromCep(digits),
    )
    if (!isCurrent()) return
    // An answer that names no place leads to no store.
    const place = address?.city ? cepLocation(digits, address) : null
    write(place)
    onSearchResultReceived({ cep: digits, found: Boolean(place) })
  }
  function type(text: string) {
    const digits = removeCepMask(text).slice(0, 8)
    setCep(digits)
    if (digits === cep) return
    drop()
    setFound(undefined)
    searches.cancel()
    if (digits.length < 8) return
    Keyboard.dismiss()
    void search(digits)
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
      {cep.length === 8 && found === undefined && (
        <View style={{ height: 120 }}>
          <LoadingSpinner color={BrandManager.colors.primary} />
        </View>
      )}
      {found === null && <Text style={nothing}>Nenhum endereço encontrado com o CEP informado.</Text>}
      {found && (
        <PlaceCard
          text={found.text}
          selected={found.text === chosen}
          onPress={() => choose(found.text, () => onResultCardPress(found))}
        />
      )}
    </ScrollView>
  )
}
type CepSearchPanelProps = {
  /** Under which path of the configuration its services read theirs. */
  featurePathOnAppConfig: string
  selectedSourceLocation?: SourceLocation
  onSearchResultReceived: (result: { cep: string; found: boolean }) => void
  onResultCardPress: (location: SourceLocation) => void
}

const page: ViewStyle = { flex: 1, backgroundColor: pageColor }
const card: ViewStyle = { flexGrow: 0, margin, padding: 16, gap: 12 }
const nothing: TextStyle = { margin, fontSize: 14, color: '#666', textAlign: 'center' }
