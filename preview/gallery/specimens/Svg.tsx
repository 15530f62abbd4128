/*
 * Shows the Svg component with named images in several fills, turns and sizes, and with plain
 * elements chosen by tag.
 */
import { Svg, View } from '../../../src/design_kit'
import type { Specimens } from '../specimen'

const row = { gap: 14, alignItems: 'center' } as const
const size = { width: 28, height: 28 }

/**
 * An undefined fill or turn shows the image untouched and needs a key of its own, 'none' or 0.
 * Turns and sizes come both as numbers and as texts. The raw circle fits its box: radius 16 and
 * half its stroke, 2, make 18 of the 20 available.
 */
export const specimens: Specimens = {
  'fill: none, primary, yellow, #666': (
    <View inline style={row}>
      {[undefined, 'primary', 'yellow', '#666'].map((fill) => (
        <Svg key={fill ?? 'none'} image="icon-brand-rounded" fill={fill} {...size} />
      ))}
    </View>
  ),
  'rotate: none, 90, 180, 270': (
    <View inline style={row}>
      {[undefined, 90, 180, '270'].map((rotate) => (
        <Svg key={rotate ?? 0} image="icon-arrow-discount" rotate={rotate} {...size} />
      ))}
    </View>
  ),
  'sizes: as it comes, 15, 30, 60 by 20': (
    <View inline style={row}>
      <Svg image="icon-check" />
      <Svg image="icon-check" width={15} height={15} />
      <Svg image="icon-truck" width="30" height="30" />
      <Svg image="icon-ivu-text" width={60} height={20} />
    </View>
  ),
  'raw elements': (
    <Svg tag="svg" width={40} height={40} viewBox="0 0 40 40">
      <Svg tag="circle" cx={20} cy={20} r={16} fill="none" stroke="#ccc" strokeWidth={4} />
    </Svg>
  ),
}
