/*
 * Loads a picture through a transparent image of one pixel and shows the children in place of the
 * waiting box once that loading has ended. Without an address the children show at once.
 */
import { useState, type ReactNode } from 'react'
import { Image, type StyleProp, type ViewStyle } from 'react-native'
import { getPaddingRatio } from '../tokens/getPaddingRatio'
import { View } from './View'

/** Keeps a picture's place until it has come, or failed to; then shows the children. */
export function LazyImage({ src, children, size, ratio, placeholder, transition }: LazyImageProps) {
  // Holds the finished address, not a flag: when src changes, the two no longer match and the wait
  // starts anew in the same render.
  const [done, setDone] = useState<string>()
  return (
    <View>
      {src && done !== src ? (
        <View style={[waiting, ratio && { paddingTop: shareOf(ratio) }, placeholder && grey, size]}>
          <Image
            source={{ uri: src }}
            accessibilityLabel="Carregando imagem..."
            onLoadEnd={() => setDone(src)}
            style={{ width: 1, height: 1, opacity: 0 }}
          />
        </View>
      ) : (
        children
      )}
      {transition && <View style={veil} />}
    </View>
  )
}
type LazyImageProps = {
  src?: string
  children?: ReactNode
  size?: StyleProp<ViewStyle>
  /** Width and height, such as "4:3". */
  ratio?: string
  placeholder?: boolean
  /** Lays a faint veil over the whole. */
  transition?: boolean
}

/**
 * A padding in per cent is measured against a width, so the kept height follows the width.
 * parseFloat drops what trails the number, so just one per cent sign is left.
 */
const shareOf = (ratio: string): `${number}%` => `${parseFloat(getPaddingRatio(ratio))}%`

/**
 * The padding of 20 keeps some room when neither ratio nor size is given; a ratio replaces its top
 * part only.
 */
const waiting: ViewStyle = { padding: 20, alignItems: 'center', justifyContent: 'center' }
const grey: ViewStyle = { width: '100%', backgroundColor: '#f1f1f1' }
/**
 * Without pointerEvents "none" this layer would catch the presses meant for the content under it.
 */
const veil: ViewStyle = {
  position: 'absolute',
  top: 0,
  right: 0,
  bottom: 0,
  left: 0,
  backgroundColor: 'rgba(0,0,0,0.051)',
  pointerEvents: 'none',
}
