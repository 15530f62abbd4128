import { useRef, useState } from 'react'
import { Keyboard, type ViewStyle } from 'react-native'
import { InputMask, Loading, Svg, Touchable, View } from '../../design_kit'
import { maskCep, removeCepMask } from '../../offers'
import { showToast } from '../../platform/toast'
import { getZipCodeByGeolocation } from '../place/postalCode'
import { useCep, useFeature } from '../store/pageHooks'
import { usePageDispatch } from '../store/usePageState'
import { quoteDelivery } from './quoteDelivery'

/** The field for a postal code. Once it is complete, the delivery of the product's offers is quoted. */
export function FreightCepForm({ productId, hasFreight = false, quotedCep }: FreightCepFormProps) {
  const dispatch = usePageDispatch()
  const saved = useCep() ?? ''
  const startsWithSaved = useFeature('freightAuto') || hasFreight
  const [cep, setCep] = useState(() => maskCep(removeCepMask(quotedCep ?? (startsWithSaved ? saved : ''))))
  /** The latest text, before it is rendered: closing the keyboard triggers the blur at once. */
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
  /**
   * With the location button, an incomplete postal code is sent too, so that the rejection shows. Not while locating.
   */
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
          // With the location button beside it, the placeholder fits a narrow phone only in small letters.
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
  /** The product whose offers are quoted. */
  productId: string
  /** Whether the saved postal code already has a quote. */
  hasFreight?: boolean
  /** The postal code quoted last. The device may still be storing it. */
  quotedCep?: string
}

const isWhole = (cep: string) => removeCepMask(cep).length === 8

const row: ViewStyle = { alignItems: 'center', gap: 10 }
const pin: ViewStyle = { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' }
