import { createElement } from 'react'
import { View, type ViewStyle } from 'react-native'
import { Coverable } from '../../core/shell'
import { usePageState } from '../store/usePageState'
import { screenOf, type Routes } from './routes'

/** The page's screens: the one in front shows, and those behind it stay as they were left. */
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
