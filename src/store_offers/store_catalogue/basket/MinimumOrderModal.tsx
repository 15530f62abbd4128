/*
 * Tells the customer, in a dialog, which minimum the basket hasn't reached, and offers two ways on
 * and a checkbox against being told again. Whether it is visible is up to the parent; the notice
 * inside holds only the state of the checkbox. Each change of that is saved at once for the
 * current customer, so it counts whichever button is pressed next.
 */
import { useState } from 'react'
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../../brand_views'
import { Button, Checkbox, FullDialog } from '../../../design_kit'
import { ink } from '../parts/looks'
import { useCatalogue } from '../state/KelmStore'
import { saveCanShowPriceLimitAlert } from '../state/priceLimitAlert'

/** Tells that the store has a minimum order. Only its buttons close it, not the back key. */
export const MinimumOrderModal = ({ visible, ...notice }: { visible: boolean } & NoticeProps) => (
  <FullDialog aria-label="pedido mínimo" transparent visible={visible} onClose={() => undefined}>
    <MinimumOrderNotice {...notice} />
  </FullDialog>
)

function MinimumOrderNotice({ minimunPriceLimit, onPressClose, onPressShowCart }: NoticeProps) {
  const customerId = useCatalogue((state) => state.customerId)
  // Starts unticked and isn't filled from what was saved before.
  const [isUnderstood, setIsUnderstood] = useState(false)
  function understand() {
    setIsUnderstood(!isUnderstood)
    // Here isUnderstood still has its value from before the press, the opposite of the new one,
    // and that is the value to save. Ticking turns false into true and saves false: the alert can
    // no longer show. Unticking saves true. Passing the new value would reverse the choice.
    void saveCanShowPriceLimitAlert(customerId, isUnderstood)
  }
  return (
    <View style={shade}>
      <View style={box}>
        <Text accessibilityRole="header" style={title}>
          pedido mínimo
        </Text>
        <Text style={text}>
          eeei, você ainda não atingiu o valor mínimo de{' '}
          <Text style={{ fontWeight: 'bold' }}>{minimunPriceLimit}</Text> pra comprar ou receber hoje.
        </Text>
        <Checkbox
          id="checkbox"
          variant="default"
          checked={isUnderstood}
          label="entendi, não mostrar de novo."
          onChange={understand}
        />
        <Button
          id="btn-buy"
          variant="primary"
          fullWidth
          value="adicionar mais produtos"
          onPress={onPressClose}
        />
        <Button id="btn-buy" variant="default" fullWidth value="ver cesta" onPress={onPressShowCart} />
      </View>
    </View>
  )
}
type NoticeProps = {
  /** As text: "R$ 50,00". */
  minimunPriceLimit: string
  onPressClose: () => void
  onPressShowCart: () => void
}

/**
 * The dialog itself is transparent, so this view darkens the page behind it, which stays faintly
 * visible at 0.8.
 */
const shade: ViewStyle = { flex: 1, justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, 0.8)' }
const box: ViewStyle = { margin: 20, padding: 16, gap: 12, borderRadius: 5, backgroundColor: 'white' }
const title: TextStyle = { fontSize: 16, fontWeight: 'bold', textAlign: 'center', color: ink }
const text: TextStyle = { fontSize: 14, lineHeight: 20, textAlign: 'center', color: ink }
