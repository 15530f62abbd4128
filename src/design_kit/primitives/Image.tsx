import { useEffect, useState } from 'react'
import {
  Image as PlatformImage,
  StyleSheet,
  View,
  type ImageProps as PlatformProps,
  type ImageStyle,
  type StyleProp,
  type ViewStyle,
} from 'react-native'
import { useTheme, type DesignTheme } from '../theme/theme'

/** A remote picture whose height follows from its width and its own proportions. Its room is kept before it has loaded. */
export function Image(props: ImageProps) {
  const {
    src,
    imageLabel,
    width,
    height,
    usual = bannerRatio,
    variant,
    bordered,
    theme,
    style,
    ...platform
  } = props
  const { color, brand, looks } = useTheme(theme)
  const proportions = useProportions(src, usual)
  const fixed = height ?? StyleSheet.flatten(style)?.height
  const picture = (
    <PlatformImage
      source={{ uri: src }}
      resizeMode="contain"
      accessibilityLabel={imageLabel}
      {...platform}
      style={[
        { alignSelf: 'center', width: width ?? '100%', borderRadius: looks.pictureCorners[brand] },
        !width && !height && { maxWidth: '100%' },
        fixed === undefined ? { aspectRatio: proportions, height: proportions ? undefined : 0 } : { height },
        bordered && { padding: 2, borderWidth: 1, borderColor: color.grey.lighter[brand] },
        style,
      ]}
    />
  )
  return variant === 'error' ? <View style={frame}>{picture}</View> : picture
}
export type ImageProps = Omit<PlatformProps, 'src' | 'source' | 'width' | 'height' | 'style'> & {
  src?: string
  imageLabel?: string
  width?: number
  height?: number
  /** Width to height that pictures in its place usually have. */
  usual?: number
  variant?: 'error'
  bordered?: boolean
  style?: StyleProp<ImageStyle>
  theme?: DesignTheme
}

const frame: ViewStyle = {
  maxWidth: '100%',
  position: 'relative',
  alignItems: 'center',
  justifyContent: 'center',
}

/** Width to height of a banner, as editors mostly draw them for phones. */
export const bannerRatio = 750 / 320

/** Width to height of the pictures measured so far: one that comes back into view takes its place at once. */
const ratios = new Map<string, number>()

/** Width to height of the picture at an address: the usual one until its own is known, and none where it can't be had. */
export function useProportions(src = '', usual?: number) {
  const [measured, setMeasured] = useState(() => ({ src, ratio: ratios.get(src) ?? usual }))
  useEffect(() => {
    if (!src) return
    let current = true
    function keep(width: number, height: number) {
      const ratio = width > 0 && height > 0 ? width / height : undefined
      if (ratio) ratios.set(src, ratio)
      if (current) setMeasured({ src, ratio })
    }
    PlatformImage.getSize(src, keep, () => keep(0, 0))
    return () => {
      current = false
    }
  }, [src])
  if (!src) return undefined
  return measured.src === src ? measured.ratio : usual
}
