import { Svg, Text, View } from '../../../src/design_kit'
import { commonIcons } from '../../../src/design_kit/icons/commonIcons'
import { productIcons } from '../../../src/design_kit/icons/productIcons'
import { sealIcons } from '../../../src/design_kit/icons/sealIcons'
import type { Specimens } from '../specimen'

const wide = [
  'icon-prime',
  'icon-prime-atomico',
  'icon-prime-white',
  'icon-rating-stars',
  'social-',
  'super-',
  'icon-ivu-text',
]
const isWide = (name: string) => wide.some((start) => name.startsWith(start))
const isPale = (name: string) => /white|super-/.test(name)

function Icons({ names }: { names: string[] }) {
  return (
    <View inline style={{ flexWrap: 'wrap' }}>
      {names.map((name) => (
        <View key={name} style={{ width: 82, height: 62, alignItems: 'center', padding: 4 }}>
          <View style={{ backgroundColor: isPale(name) ? '#e5007d' : undefined }}>
            <Svg image={name} width={isWide(name) ? 70 : 28} height={28} />
          </View>
          <Text style={{ fontSize: 8, marginTop: 4 }} textAlign="center">
            {name.replace('icon-', '')}
          </Text>
        </View>
      ))}
    </View>
  )
}

export const specimens: Specimens = {
  'brand signs': <Icons names={['icon-brand', 'icon-brand-rounded', 'icon-brand-card', 'icon-prime']} />,
  'signs and actions': <Icons names={Object.keys(commonIcons)} />,
  'products and delivery': <Icons names={Object.keys(productIcons)} />,
  'seals and programmes': <Icons names={Object.keys(sealIcons)} />,
  'fill primary, yellow and #666; turned by 90 and 180': (
    <View inline style={{ gap: 12 }}>
      <Svg image="icon-arrow-discount" fill="primary" width={24} height={24} />
      <Svg image="icon-arrow-discount" fill="yellow" width={24} height={24} />
      <Svg image="icon-arrow-discount" fill="#666" width={24} height={24} />
      <Svg image="icon-arrow-discount" rotate={90} width={24} height={24} />
      <Svg image="icon-arrow-discount" rotate={180} width={24} height={24} />
    </View>
  ),
}
