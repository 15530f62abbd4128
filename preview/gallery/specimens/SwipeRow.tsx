/*
 * Shows a row that uncovers buttons when it is dragged aside, with one on each side or just on the
 * right.
 */
import { View } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { Svg, SwipeRow, Text } from '../../../src/design_kit'
import type { Specimens } from '../specimen'

const nothing = () => undefined
/**
 * Builds what SwipeRow takes for one side: the content, the colour behind it and the handler for a
 * press.
 */
const button = (image: string, text: string, backgroundColor: string) => ({
  content: (
    <>
      <Svg image={image} width={24} height={24} fill="white" />
      <Text size="xxs" style={{ color: 'white' }}>
        {text}
      </Text>
    </>
  ),
  backgroundColor,
  onPress: nothing,
})
const row = (text: string) => (
  <View style={{ padding: 24, backgroundColor: 'white' }}>
    <Text>{text}</Text>
  </View>
)

/**
 * Each row has a GestureHandlerRootView around it, because gestures of
 * react-native-gesture-handler work only below one.
 */
export const specimens: Specimens = {
  'dragged aside it shows a button on each side': (
    <GestureHandlerRootView>
      <SwipeRow
        bounces
        left={button('icon-heart', 'favoritar', '#249948')}
        right={button('icon-trash', 'remover', '#da2428')}
      >
        {row('Smart TV 50" 4K com Wi-Fi')}
      </SwipeRow>
    </GestureHandlerRootView>
  ),
  'with one button': (
    <GestureHandlerRootView>
      <SwipeRow right={button('icon-check', 'lida', '#324ada')}>
        {row('Seu pedido saiu para entrega')}
      </SwipeRow>
    </GestureHandlerRootView>
  ),
}
