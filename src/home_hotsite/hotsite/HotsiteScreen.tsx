import { useEffect, useState } from 'react'
import { View, type ViewStyle } from 'react-native'
import { LoadingSpinner, Placeholder } from '../../brand_views'
import { createHotsiteStore, type HotsiteProps } from '../../listing'
import { EmptyListing } from './EmptyListing'
import { FilterLayer } from './FilterLayer'
import { FilterMessage } from './FilterMessage'
import { HotsiteList } from './list/HotsiteList'
import { HotsitePage, useHotsitePage, useHotsiteState } from './state/HotsitePage'
import { openPage, reloadPage } from './state/openPage'
import { pageView } from './state/pageView'
import { trackAppearances } from './state/trackAppearances'
import { WholeWebPage } from './WholeWebPage'

/** A page of the site: what editors published, and the products that it lists. */
export function HotsiteScreen(props: HotsiteProps) {
  const [page] = useState(() => createHotsiteStore(props))
  useEffect(() => {
    const unmount = page.mount()
    const tracking = trackAppearances(page)
    void openPage(page)
    return () => {
      tracking?.remove()
      unmount()
    }
  }, [page])
  return (
    <HotsitePage value={page}>
      <View style={fill}>
        <PageView />
        <FilterMessage />
      </View>
      <FilterLayer />
    </HotsitePage>
  )
}

function PageView() {
  const page = useHotsitePage()
  const view = useHotsiteState((state) => pageView(state, page.props.screenProps.slugURL))
  switch (view) {
    case 'loading':
      return <LoadingSpinner />
    case 'web':
      return <WholeWebPage />
    case 'failed':
      return <Placeholder onRetry={() => reloadPage(page)} />
    case 'empty':
      return <EmptyListing />
    case 'list':
      return <HotsiteList />
  }
}

const fill: ViewStyle = { flex: 1 }
