import { createElement } from 'react'
import { View, type ViewStyle } from 'react-native'
import { Coverable } from '../../core/shell'
import { usePageState } from '../store/usePageState'
import { screenOf, type Routes } from './routes'

/** The page's stack of screens. Only the top one is visible; the others keep their state. */
export function ProductNavigator({ routes }: { routes: Routes }) {
  const { index, routes: open } = usePageState((state) => state.nav)
  return open.map(({ key, routeName, params }, place) => {
    const screen = screenOf(routes, routeName)
    return (
      <View key={key} style={place === index ? shown : hidden}>
        <Coverable isCovered={() => place !== index}>{screen && createElement(screen, { params })}</Coverable>
      </View>
    )
  })
}

const shown: ViewStyle = { flex: 1 }
const hidden: ViewStyle = { display: 'none' }
