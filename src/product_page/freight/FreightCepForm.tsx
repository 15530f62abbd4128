import { useRef, useState } from 'react'
import { Keyboard, type ViewStyle } from 'react-native'
import { InputMask, Loading, Svg, Touchable, View } from '../../design_kit'
import { maskCep, removeCepMask } from '../../offers'
import { showToast } from '../../platform/toast'
import { getZipCodeByGeolocation } from '../place/postalCode'
import { useCep, useFeature } from '../store/pageHooks'
import { usePageDispatch } from '../store/usePageState'
import { quoteDelivery } from './quoteDelivery'

/** The field for a postal code. As soon as it is whole, the delivery of the product's offers is quoted. */
export function FreightCepForm({ productId, hasFreight = false }: FreightCepFormProps) {
  const dispatch = usePageDispatch()
  const saved = useCep() ?? ''
  const startsWithSaved = useFeature('freightAuto') || hasFreight
  const [cep, setCep] = useState(() => (startsWithSaved ? maskCep(removeCepMask(saved)) : ''))
  /** The same before it is drawn: closing the keyboard leaves the field at once. */
  const typed = useRef(cep)
  const hasPosition = useFeature('geolocation')
  const [isLocating, setLocating] = useState(false)

  function change(text: string) {
    if (text === typed.current) return
    typed.current = text
    setCep(text)
    if (!isWhole(text)) return
    dispatch(quoteDelivery(productId, text))
    Keyboard.dismiss()
  }
  /** Beside the pin, what was left unfinished is asked for as well, and refused with a reason; not once the pin was pressed. */
  const leave = () =>
    !isLocating &&
    !isWhole(typed.current) &&
    dispatch(quoteDelivery(productId, typed.current, { anew: true }))
  async function locate() {
    setLocating(true)
    Keyboard.dismiss()
    const isFound = await dispatch(getZipCodeByGeolocation())
    setLocating(false)
    if (!isFound) showToast('Não foi possível utilizar a localização atual')
  }
  return (
    <View inline style={row}>
      <View style={{ flex: 1 }}>
        <InputMask
          value={cep}
          mask="00000-000"
          keyboardType="phone-pad"
          type="tel"
          placeholder="Digite o CEP para calcular o frete"
          accessibilityLabel="CEP"
          hint={null}
          // Beside the pin, a narrow phone has no room for larger words.
          style={hasPosition && !cep && { fontSize: 13 }}
          onChange={change}
          cleanButtonPress={() => change('')}
          onBlur={hasPosition ? leave : undefined}
        />
      </View>
      {hasPosition && (
        <Touchable
          accessibilityRole="button"
          accessibilityLabel="Usar minha localização"
          aria-busy={isLocating}
          onPress={locate}
          style={pin}
        >
          {isLocating ? <Loading /> : <Svg image="icon-map-reference2" width={30} height={30} fill="#666" />}
        </Touchable>
      )}
    </View>
  )
}
type FreightCepFormProps = {
  /** Its offers are quoted. */
  productId: string
  /** Whether there is a quote already, for the saved postal code. */
  hasFreight?: boolean
}

const isWhole = (cep: string) => removeCepMask(cep).length === 8

const row: ViewStyle = { alignItems: 'center', gap: 10 }
const pin: ViewStyle = { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' }
