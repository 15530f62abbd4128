import { Image, type DimensionValue, type ImageSourcePropType } from 'react-native'
import { Path, Svg } from 'react-native-svg'
import { findGroceryIcon, type GroceryIconName } from './icons'

/** An icon of the grocery by its name, or a picture. It has no label: a button with an icon needs one. */
export function SvgIcon({ icon, size, width, height }: SvgIconProps) {
  if (!icon) return null
  const drawing = typeof icon === 'string' ? findGroceryIcon(icon) : { picture: icon }
  if (Array.isArray(drawing))
    return (
      <Svg
        aria-hidden
        width={width || size || 22}
        height={height || size || 22}
        viewBox="0 0 24 24"
        style={{ pointerEvents: 'none' }}
      >
        {drawing.map(({ d, color = '#000', transform }) => (
          <Path key={d} d={d} fill={color} transform={transform} />
        ))}
      </Svg>
    )
  return (
    <Image
      source={drawing?.picture ?? { uri: icon as string }}
      resizeMode="contain"
      style={{ width: width ?? size ?? 40, height: height ?? size ?? 40 }}
    />
  )
}
export type SvgIconProps = {
  /** A name, a picture's address, or a picture of the app's own. */
  icon?: GroceryIconName | (string & {}) | ImageSourcePropType
  size?: number
  width?: DimensionValue & (number | string)
  height?: DimensionValue & (number | string)
}
