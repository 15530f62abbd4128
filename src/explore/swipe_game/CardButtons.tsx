import { Image, Pressable, View, type ViewStyle } from 'react-native'

export type CardAction = 'share' | 'dislike' | 'like' | 'addCart'

const buttons: [CardAction, label: string, picture: string, isLarge: boolean][] = [
  ['share', 'Compartilhar', 'compartilhar', false],
  ['dislike', 'Não curti', 'dislike', true],
  ['like', 'Curti', 'like', true],
  ['addCart', 'Adicionar ao carrinho', 'carrinho', false],
]

/** The row under the cards. */
export const CardButtons = ({ isBooks, onPress }: CardButtonsProps) => (
  <View style={row}>
    {buttons.map(([action, label, picture, isLarge]) => (
      <Pressable
        key={action}
        accessibilityRole="button"
        accessibilityLabel={label}
        onPress={() => onPress(action)}
        style={({ pressed }) => [circle, sizeOf(isLarge ? 80 : 50), { opacity: pressed ? 0.5 : 1 }]}
      >
        <Image
          source={globalThis.assets[isBooks && action === 'like' ? 'livroLike' : picture]}
          resizeMode="contain"
          style={isLarge ? { width: 75, height: 75 } : { width: 35, height: 35 }}
        />
      </Pressable>
    ))}
  </View>
)
type CardButtonsProps = { isBooks?: boolean; onPress: (action: CardAction) => void }

const row: ViewStyle = {
  flex: 1,
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
  gap: 12,
}
const sizeOf = (side: number): ViewStyle => ({ width: side, height: side, borderRadius: side / 2 })
const circle: ViewStyle = {
  alignItems: 'center',
  justifyContent: 'center',
  backgroundColor: 'white',
  borderWidth: 1,
  borderColor: '#ddd',
}
