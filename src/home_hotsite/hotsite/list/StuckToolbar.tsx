import { useLayoutEffect } from 'react'
import { View } from 'react-native'
import { useHotsitePage, useScreenState } from '../state/HotsitePage'
import { Toolbar, toolbarHeight } from './Toolbar'

/** The bar while it sticks to the top. The list draws it over the one at its place. */
export function StuckToolbar() {
  const { screen } = useHotsitePage()
  useLayoutEffect(() => {
    screen.setState({ isToolbarStuck: true })
    return () => screen.setState({ isToolbarStuck: false })
  }, [screen])
  return <Toolbar />
}

/** The bar at its place. It leaves that empty while it sticks to the top, so that nobody finds it twice. */
export const ToolbarInPlace = () =>
  useScreenState((state) => state.isToolbarStuck) ? <View style={{ height: toolbarHeight }} /> : <Toolbar />
