import { useEffect, useState } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'
import { LoadingSpinner, Placeholder } from '../../brand_views'
import { useAppearances } from '../../core/shell'
import { createHotsiteStore, type HotsiteProps } from '../../listing'
import { EmptyListing } from './EmptyListing'
import { FilterLayer } from './FilterLayer'
import { FilterMessage } from './FilterMessage'
import { GarageHeader } from './garage/GarageHeader'
import { HotsiteList } from './list/HotsiteList'
import { HotsitePage, useHotsitePage, useHotsiteState } from './state/HotsitePage'
import { openPage, reloadPage } from './state/openPage'
import { pageView, type PageView } from './state/pageView'
import { trackAppearance } from './state/trackAppearance'
import { WholeWebPage } from './WholeWebPage'

/** A page of the site: what editors published, and the products that it lists. */
export function HotsiteScreen(props: HotsiteProps) {
  const [page] = useState(() => createHotsiteStore(props))
  useAppearances(props.screenProps.configs.screen_id, () => trackAppearance(page))
  useEffect(() => {
    const unmount = page.mount()
    void openPage(page)
    return unmount
  }, [page])
  return (
    <HotsitePage value={page}>
      <View style={fill}>
        <CurrentView />
        <FilterMessage />
      </View>
      <FilterLayer />
    </HotsitePage>
  )
}

/** A list that loads anew waits behind the spinner: what stays as it was isn't drawn again. */
function CurrentView() {
  const page = useHotsitePage()
  const view = useHotsiteState((state) => pageView(state, page.props.screenProps.slugURL))
  const [settled, setSettled] = useState(view)
  if (view !== 'loading' && view !== settled) setSettled(view)
  const isLoading = view === 'loading'
  return (
    <>
      {(!isLoading || settled === 'list') && (
        <View style={fill} aria-hidden={isLoading}>
          <SettledView view={settled} />
        </View>
      )}
      {isLoading && (
        <View style={cover}>
          <LoadingSpinner />
        </View>
      )}
    </>
  )
}

function SettledView({ view }: { view: PageView }) {
  const page = useHotsitePage()
  switch (view) {
    case 'loading':
      return null
    case 'web':
      return <WholeWebPage />
    case 'failed':
      return <Placeholder onRetry={() => reloadPage(page)} />
    case 'empty':
      return <EmptyListing />
    case 'list':
      return (
        <>
          <GarageHeader />
          <HotsiteList />
        </>
      )
  }
}

const fill: ViewStyle = { flex: 1 }
const cover: ViewStyle = { ...StyleSheet.absoluteFill, backgroundColor: 'white' }
