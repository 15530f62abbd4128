/*
 * Shows a success message in a dialog whose upper part holds an animated padlock. Two values run
 * side by side for half a second: one rocks the padlock, the other swaps the closed icon for the
 * open one. The dialog keeps no state about being open; the caller removes it when closeModal is
 * called.
 */
import { useEffect, useState } from 'react'
import { Animated, Easing, View, type TextStyle, type ViewStyle } from 'react-native'
import { BrandManager } from '../../core/brand'
import { Svg } from '../../design_kit'
import { motion } from '../../platform/motion'
import { BrandText } from '../text/BrandText'
import { AccountButton } from '../views/AccountButton'
import { DimmedDialog } from '../views/DimmedDialog'

/** Confirms that a voucher can be used, with a padlock that springs open. */
export function VoucherUnlockedDialog({ message, closeModal }: VoucherUnlockedDialogProps) {
  const { primary } = BrandManager.colors
  return (
    <DimmedDialog name={message} veil={0.5} style={card}>
      <View style={[head, { backgroundColor: primary }]}>
        <Padlock />
      </View>
      <View style={line}>
        <Svg image="icon-check" width={22} height={22} fill={primary} />
        <BrandText content={message} style={[text, { color: primary }]} />
      </View>
      <AccountButton label="voltar" onPress={closeModal} style={button} />
    </DimmedDialog>
  )
}
type VoucherUnlockedDialogProps = { message: string; closeModal: () => void }

/**
 * Both icons lie on top of each other inside one rotating view, so they shake as one while their
 * opacities cross.
 */
function Padlock() {
  const [shake] = useState(() => new Animated.Value(0))
  const [fade] = useState(() => new Animated.Value(0))
  useEffect(() => {
    const run = (value: Animated.Value, toValue: number) =>
      Animated.timing(value, { toValue, duration: 500, easing: Easing.linear, ...motion })
    // Both runs last 500 ms, so each of the ten steps of the shake takes 50 ms.
    const both = Animated.parallel([run(shake, 10), run(fade, 3)])
    both.start()
    // Stops both runs if the dialog is closed before they end.
    return () => both.stop()
  }, [shake, fade])
  const rotate = shake.interpolate({ inputRange: steps, outputRange: turns })
  // Nothing changes until fade reaches 2 of 3, after about 333 ms. In the last third one icon
  // appears as fast as the other goes: at 2.5 both are at 0.5.
  const openly = { inputRange: [0, 2, 3], outputRange: [0, 0, 1] }
  const closed = { inputRange: [0, 2, 3], outputRange: [1, 1, 0] }
  return (
    <Animated.View style={{ transform: [{ rotate }] }}>
      <Animated.View style={{ opacity: fade.interpolate(closed) }}>
        <Svg image="icon-lock" width={100} height={100} fill="#fff" />
      </Animated.View>
      <Animated.View style={[over, { opacity: fade.interpolate(openly) }]}>
        <Svg image="icon-lock-open" width={100} height={100} fill="#fff" />
      </Animated.View>
    </Animated.View>
  )
}

const steps = Array.from({ length: 11 }, (_, step) => step)
/**
 * Even steps lean to -5deg and odd ones to 5deg. Step 10 is tested first, because as an even
 * number it would leave the padlock tilted at the end.
 */
const turns = steps.map((step) => (step === 10 ? '0deg' : step % 2 ? '5deg' : '-5deg'))
const card: ViewStyle = { height: 350, backgroundColor: '#fff' }
const head: ViewStyle = { flex: 1, alignItems: 'center', justifyContent: 'center' }
/**
 * Takes the open icon out of the layout, so that it covers the closed one instead of standing
 * below it.
 */
const over: ViewStyle = { position: 'absolute' }
const line: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
  gap: 10,
  paddingHorizontal: 20,
  paddingVertical: 24,
}
const text: TextStyle = { flexShrink: 1, fontSize: 18, lineHeight: 24 }
const button: ViewStyle = { marginHorizontal: 16, marginBottom: 16 }
