import { View, type TextStyle, type ViewStyle } from 'react-native'
import { BrandManager } from '../../core/brand'
import { Svg } from '../../design_kit'
import { BrandText } from '../text/BrandText'

type Tag = { id?: string; text?: string }

/** A tag for the kind of delivery, or for something special about the product. */
export function OrderTag({ tag }: { tag: Tag }) {
  const kind = tag.id && Object.hasOwn(kinds, tag.id) ? kinds[tag.id] : undefined
  if (!kind) return null
  return (
    <View style={chip}>
      <Svg image={kind.icon} width={15} height={15} fill={BrandManager.colors.primary} />
      <BrandText content={kind.text ?? tag.text} fontType="bold" style={label} />
    </View>
  )
}

const today = { icon: 'icon-pickup-store', text: 'retire hoje na loja' }
const later = { icon: 'icon-pickup-store', text: 'retire na loja' }
const kinds: Record<string, { icon: string; text?: string }> = {
  PICKSTORE: today,
  PICKUP: today,
  ENTREGA_LOJA_1P: later,
  ENTREGA_LOJA_3P: later,
  XBORDER: { icon: 'icon-international' },
  USED_3P: { icon: 'icon-appearance-condition', text: 'produto usado' },
}

const chip: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: 4,
  paddingHorizontal: 6,
  paddingVertical: 3,
  borderRadius: 3,
  backgroundColor: '#F1F1F1',
}
const label: TextStyle = { fontSize: 11, color: '#666' }
