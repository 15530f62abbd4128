import { useEffect, useEffectEvent } from 'react'
import { Image, View, type ViewStyle } from 'react-native'
import { FullDialog, Touchable } from '../../../design_kit'

/** Tells that the discount is active. The first time it also explains how to use it, and waits for a tap. */
export function DiscountActivatedModal({ visible, firstTime, onRequestClose }: DiscountActivatedModalProps) {
  const close = useEffectEvent(() => onRequestClose())
  useEffect(() => {
    if (!visible || firstTime) return
    const timer = setTimeout(() => close(), 1500)
    return () => clearTimeout(timer)
  }, [visible, firstTime])

  const { kelm_discountActivatedFistTime: explained, kelm_discountActivated: short } = globalThis.assets
  return (
    <FullDialog aria-label="Desconto" transparent visible={visible} onClose={onRequestClose}>
      <Touchable accessibilityLabel="desconto ativado" feedback={false} onPress={onRequestClose} style={veil}>
        <View
          style={[box, firstTime ? { width: '80%', aspectRatio: 0.9 } : { width: '50%', aspectRatio: 1.21 }]}
        >
          <Image source={firstTime ? explained : short} resizeMode="contain" style={whole} />
        </View>
      </Touchable>
    </FullDialog>
  )
}
type DiscountActivatedModalProps = { visible: boolean; firstTime: boolean; onRequestClose: () => void }

export const veil: ViewStyle = {
  flex: 1,
  alignItems: 'center',
  justifyContent: 'center',
  backgroundColor: 'rgba(0, 0, 0, 0.6)',
}
const box: ViewStyle = { padding: 8, borderRadius: 5, backgroundColor: 'white', overflow: 'hidden' }
const whole = { width: '100%', height: '100%' } as const
