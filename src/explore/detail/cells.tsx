/*
 * Rows, separators and link texts that the product page and the screens around it share. The row
 * and line styles are exported so that other views can combine them in a style array, where later
 * entries override earlier ones.
 */
import { useState, type ReactNode } from 'react'
import { Image, Pressable, View, type TextStyle, type ViewStyle } from 'react-native'
import { ScalableText } from '../../brand_views'
import { BrandManager } from '../../core/brand'
import { gate } from '../../core/timing'
import type { SkuRecord } from '../store/records'

/** A row of the product page that opens another screen. */
export function LearnMoreCell({ title, onPress }: { title: string; onPress: () => void }) {
  // Each row keeps a gate of its own across renders. The product page opens a screen 150 ms after
  // the press, so without the gate a second press in that time could open it twice.
  const [mayPress] = useState(() => gate())
  return (
    <Pressable accessibilityRole="button" onPress={() => mayPress() && onPress()} style={[row, line]}>
      <ScalableText style={{ flex: 1, fontSize: 16 }}>{title}</ScalableText>
      <LinkText>SAIBA MAIS</LinkText>
    </Pressable>
  )
}

/** The chosen variation. A press opens the choice among all of them. */
export const ProductSKUSelectorCell = ({ sku, onPress }: { sku: SkuRecord; onPress: () => void }) => (
  <View style={[row, line]}>
    <Image source={{ uri: sku.image }} resizeMode="contain" style={{ width: 30, height: 30 }} />
    <ScalableText numberOfLines={1} style={{ flex: 1, marginHorizontal: 10, fontWeight: 'bold' }}>
      {sku.name}
    </ScalableText>
    <Pressable accessibilityRole="button" hitSlop={12} onPress={onPress}>
      <LinkText>MAIS OPÇÕES</LinkText>
    </Pressable>
  </View>
)

export const ProductTitleCell = ({ title }: { title: string }) => (
  <View style={{ paddingVertical: 20, paddingHorizontal: 15, backgroundColor: '#EBEEF0' }}>
    <ScalableText style={{ fontSize: 16, fontWeight: 'bold' }}>{title}</ScalableText>
  </View>
)

export const SectionSeparator = () => <View style={{ height: 5, backgroundColor: '#EBEEF0' }} />

/**
 * The brand's colour is read while drawing, not when the module loads, which is why it isn't part
 * of the link style.
 */
export const LinkText = ({ children }: { children: ReactNode }) => (
  <ScalableText style={[link, { color: BrandManager.colors.primary }]}>{children}</ScalableText>
)

const link: TextStyle = { fontSize: 13, fontWeight: 'bold' }
/**
 * A minimum height lets a row grow with scaled text; the seller's header sets a fixed 110 after
 * it.
 */
export const row: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  minHeight: 55,
  paddingHorizontal: 15,
  backgroundColor: 'white',
}
export const line: ViewStyle = { borderBottomWidth: 1, borderColor: '#ddd' }
