import { useState } from 'react'
import type { TextStyle, ViewStyle } from 'react-native'
import { Text } from '../../../brand_views'
import { Touchable } from '../../../design_kit'
import { IvuInfoModal } from './IvuInfoModal'

/** The "?" at the end of a strip that offers cashback. It lies over the offer, which takes every other touch. */
export function WalletHelp() {
  const [open, setOpen] = useState(false)
  return (
    <>
      <Touchable
        accessibilityLabel="Saiba mais sobre o cashback"
        onPress={() => setOpen(true)}
        style={corner}
      >
        <Text style={mark}>?</Text>
      </Touchable>
      <IvuInfoModal visible={open} onClose={() => setOpen(false)} />
    </>
  )
}

const corner: ViewStyle = {
  position: 'absolute',
  top: 8,
  right: 10,
  width: 24,
  height: 24,
  borderRadius: 12,
  backgroundColor: 'white',
  alignItems: 'center',
  justifyContent: 'center',
}
const mark: TextStyle = { color: '#333', fontWeight: 'bold', fontSize: 15 }
