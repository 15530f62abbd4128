import { useLayoutEffect } from 'react'
import { View } from 'react-native'
import { useHotsitePage, useScreenState } from '../state/HotsitePageContext'
import { Toolbar, toolbarHeight } from './Toolbar'

/** The toolbar while it sticks to the top: a second copy, which the list draws over the one in place. */
export function StuckToolbar() {
  const { screen } = useHotsitePage()
  useLayoutEffect(() => {
    screen.setState({ isToolbarStuck: true })
    return () => screen.setState({ isToolbarStuck: false })
  }, [screen])
  return <Toolbar />
}

/**
 * The toolbar at its place in the list. It is empty while the copy sticks to the top, so that screen readers find only
 * one.
 */
export const ToolbarInPlace = () =>
  useScreenState((state) => state.isToolbarStuck) ? <View style={{ height: toolbarHeight }} /> : <Toolbar />
