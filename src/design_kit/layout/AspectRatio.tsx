import type { ReactNode } from 'react'
import { View } from 'react-native'
import { getPaddingRatio } from '../tokens/getPaddingRatio'

/** A box as high as its width and its "w:h" ratio say; children placed absolutely fill it. */
export function AspectRatio({ ratio, children }: AspectRatioProps) {
  const height = getPaddingRatio(ratio)
  return <View style={{ position: 'relative', paddingTop: height === '0' ? 0 : height }}>{children}</View>
}
type AspectRatioProps = { ratio?: string; children?: ReactNode }
