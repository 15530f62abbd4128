import { useContext, useState } from 'react'
import { Animated, View, type ViewStyle } from 'react-native'
import { GestureDetector } from 'react-native-gesture-handler'
import { SheetPlace } from '../dialogs/SlidingSheet'
import { useSwipe } from '../dialogs/useSwipe'
import { Touchable } from '../primitives/Touchable'

/**
 * The bar on top of a sheet. Dragged down, it takes the sheet along, however far the content is scrolled. A press closes
 * the sheet too, for who can't drag.
 */
export function SheetHandle({ onSwipe }: { onSwipe?: () => void }) {
  const [still] = useState(() => new Animated.ValueXY())
  const swipe = useSwipe(useContext(SheetPlace) ?? still, 'down', onSwipe)
  return (
    <GestureDetector gesture={swipe}>
      <View collapsable={false}>
        <Touchable feedback={false} accessibilityLabel="Fechar" onPress={onSwipe} style={area}>
          <View style={bar} />
        </Touchable>
      </View>
    </GestureDetector>
  )
}

const area: ViewStyle = { padding: 15, paddingBottom: 20 }
const bar: ViewStyle = { alignSelf: 'center', width: 50, height: 5, borderRadius: 5, backgroundColor: '#ccc' }
