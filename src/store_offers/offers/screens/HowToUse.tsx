/*
 * Draws the steps as tiles in a row that scrolls sideways. The tiles share one structure and look,
 * but the second is wrapped in a Touchable that calls `onFindStore`, and the others in a plain
 * View, so they don't respond to a press.
 */
import { Image, ScrollView, View, type ViewStyle } from 'react-native'
import { Text } from '../../../brand_views'
import { BrandManager } from '../../../core/brand'
import { Touchable } from '../../../design_kit'

/**
 * `as const` keeps the image names as literal types, so the comparison with `kelm_step02` below
 * stops compiling if that name changes here. The names serve both to look up the global assets and
 * as React keys, so they must differ.
 */
const steps = [
  { image: 'kelm_step01', title: '1. toque no botão', subtitle: '"ativar desconto"' },
  { image: 'kelm_step02', title: '2. procure uma loja', subtitle: 'perto de você' },
  { image: 'kelm_step03', title: '3. leve o produto ao caixa', subtitle: 'e informe o seu CPF' },
] as const

/** How to use a discount at the till, step by step. One step links to the nearest store. */
export function HowToUse({ onFindStore }: { onFindStore: () => void }) {
  const { colors } = BrandManager
  return (
    <View style={{ marginVertical: 20 }}>
      <Text accessibilityRole="header" style={{ fontWeight: '500', color: 'black', marginBottom: 10 }}>
        como usar o desconto
      </Text>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={{ gap: 6 }}>
        {steps.map(({ image, title, subtitle }) => {
          const content = (
            <>
              <Image source={globalThis.assets[image]} style={{ width: 45, height: 45 }} />
              <View>
                <Text style={{ fontWeight: 'bold', color: '#333' }}>{title}</Text>
                <Text style={{ color: colors.darkGray }}>{subtitle}</Text>
              </View>
            </>
          )
          // Shared by both branches, so the tile that can be pressed looks like the others.
          const look = [tile, { backgroundColor: colors.lighterGray }]
          return image === 'kelm_step02' ? (
            <Touchable key={image} onPress={onFindStore} style={look}>
              {content}
            </Touchable>
          ) : (
            <View key={image} style={look}>
              {content}
            </View>
          )
        })}
      </ScrollView>
    </View>
  )
}

const tile: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: 10,
  paddingVertical: 10,
  paddingHorizontal: 16,
  borderRadius: 2,
}
