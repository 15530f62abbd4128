import { Image, StyleSheet, type ImageProps } from 'react-native'
import { useNaturalSize } from '../../../design_kit'

/** A remote picture that completes the side it isn't given from its own proportions. */
export function ScaledImage({ source, ratio, style, resizeMode = 'contain', ...props }: ScaledImageProps) {
  const { width = props.width, height = props.height } = StyleSheet.flatten(style) ?? {}
  const isOpen = width === undefined || height === undefined
  const natural = useNaturalSize(isOpen && !ratio ? source.uri : undefined)
  const aspectRatio = ratio ?? (natural && natural.width / natural.height)
  const unbound = width === undefined && height === undefined
  return (
    <Image
      {...props}
      source={source}
      resizeMode={resizeMode}
      style={[
        style,
        unbound ? { width: natural?.width ?? 0, height: natural?.height ?? 0 } : { width, height },
        !unbound && isOpen && (aspectRatio ? { aspectRatio } : { width: width ?? 0, height: height ?? 0 }),
      ]}
    />
  )
}
export type ScaledImageProps = Omit<ImageProps, 'source' | 'width' | 'height'> & {
  source: { uri?: string }
  width?: number
  height?: number
  /** Width to height, where it is known before the picture is. */
  ratio?: number
}
