import { View } from 'react-native'
import { useStore } from 'zustand'
import { LoadingSpinner, Placeholder } from '../../brand_views'
import type { PageRow } from '../../content_engine'
import { LongList } from '../../design_kit'
import { osName } from '../../platform/os'
import { DrawnOnline } from './DrawnOnline'
import { homeFeatures } from './homeFeatures'
import { publishedRows, widgetRows } from './homeRows'
import { HomeService } from './HomeService'
import { shownContent, type HomeList, type HomeProps, type HomeStore } from './homeStore'

/** Everything that the home shows, as one list. Nothing shows before the first published list is there. */
export function HomeBlocks({ home }: { home: HomeStore }) {
  const first = useContent(home, 1)
  const second = useContent(home, 2)
  const isComplete = useStore(home, (state) => state.isComplete)
  const isTopOnly = useStore(home, (state) => state.isTopOnly)
  const copies = useStore(home, (state) => state.widgetCopies)
  const { props } = home
  // Computed separately, so that the arrival of one list doesn't render the other anew.
  const top = publishedRows(1, first, props)
  const bottom = publishedRows(2, second, props)
  const widgets = copies && !isTopOnly ? widgetRows(props, copies) : undefined
  const hasContent = first.length > 0 && top.length + (widgets ? bottom.length : 0) > 0
  if (!hasContent)
    return isComplete && copies ? (
      <Placeholder onRetry={() => void HomeService.loadHome(home)} />
    ) : (
      <LoadingSpinner />
    )
  return (
    <LongList
      testID="home"
      // Rows from a slow back end, which arrive above, don't move what the customer is reading.
      maintainVisibleContentPosition={{ disabled: false }}
      onLoad={() => home.setState({ isDrawn: true })}
      data={widgets ? [start, ...top, ...widgets.above, ...bottom, ...widgets.below] : [start, ...top]}
      keyExtractor={({ key }) => key}
      getItemType={({ key }) => key}
      renderItem={({ item }) => <DrawnOnline>{item.element}</DrawnOnline>}
      ListFooterComponent={<View style={{ height: spaceBelow(props) }} />}
    />
  )
}

/**
 * An empty first row. The list keeps its first visible row in place: before any scrolling that is this one, so that new
 * rows at the top show.
 */
const start: PageRow = { key: 'start', type: 'start', element: <></> }

/** The last row ends clear of the account button. */
function spaceBelow({ configs }: HomeProps) {
  if (osName !== 'ios') return 100
  return homeFeatures(configs).has('accountBadge') ? 120 : 10
}

export const useContent = (home: HomeStore, list: HomeList) =>
  useStore(home, (state) => shownContent(state, list))
