import type { ReactNode } from 'react'
import { View } from 'react-native'
import { Circle, Path, Svg as Canvas } from 'react-native-svg'
import { useTheme, type DesignTheme, type Theme } from '../theme/theme'
import { findIcon } from './findIcon'

/** A named icon of the brand's set, or with `tag` a raw vector element. */
export function Svg({ tag, rotate, children, ...props }: SvgProps) {
  if (tag === 'svg') return <Canvas {...props}>{children}</Canvas>
  if (tag === 'circle') return <Circle {...props}>{children}</Circle>
  const icon = <Icon {...props} />
  // An icon that is rotated back to 0 keeps its wrapper: replacing the element under a finger would lose the touch.
  return rotate === undefined ? icon : <View style={{ transform: [{ rotate: `${rotate}deg` }] }}>{icon}</View>
}
export type SvgProps = IconProps & {
  tag?: 'svg' | 'circle'
  rotate?: number | string
  children?: ReactNode
  [raw: string]: unknown
}

function Icon({ image, fill, theme: given, width = '10', height = '10', preserveAspectRatio }: IconProps) {
  const theme = useTheme(given)
  const missing = theme.looks.missingIcons[theme.brand]?.includes(image?.toLowerCase() ?? '')
  const drawing = missing ? undefined : findIcon(theme.brand, image)
  if (!drawing) return null
  const ink = inkOf(theme, fill)
  return (
    <Canvas {...{ width, height, preserveAspectRatio }} viewBox={drawing.box ?? '0 0 24 24'}>
      {drawing.paths.map(({ d, color = '#666', rule, line, fixed }) => {
        const paint = fixed ? color : (ink ?? color)
        return line ? (
          <Path key={d} d={d} stroke={paint} strokeWidth={line} {...round} />
        ) : (
          <Path key={d} d={d} fill={paint} fillRule={rule} />
        )
      })}
    </Canvas>
  )
}

const round = { fill: 'none', strokeLinecap: 'round', strokeLinejoin: 'round' } as const

type IconProps = {
  image?: string
  width?: number | string
  height?: number | string
  fill?: string
  /** Where the drawing stands in a box of another shape, such as "xMinYMid": in the middle, unless it says so. */
  preserveAspectRatio?: string
  theme?: DesignTheme
}

function inkOf({ color, brand }: Theme, fill?: string) {
  if (fill === 'primary') return color.primary[brand]
  return fill === 'yellow' ? color.warning.medium[brand] : fill
}
