import { useLayoutEffect, useState } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'
import { LoadingSpinner, Placeholder } from '../../brand_views'
import { useAppearances } from '../../core/shell'
import { drawPublished } from '../../content_engine'
import { HotsiteService, type HotsiteEntry, type HotsiteProps } from '../../listing'
import { useBlockPage } from './blocks/useBlockPage'
import { FilterLayer } from './FilterLayer'
import { FilterMessage } from './FilterMessage'
import { GarageHeader } from './garage/GarageHeader'
import { HotsiteList } from './list/HotsiteList'
import { Toolbar } from './list/Toolbar'
import { createPage } from './state/createPage'
import { HotsitePageContext, useHotsitePage, useHotsiteState } from './state/HotsitePageContext'
import { openPage, reloadPage, retryPage } from './state/openPage'
import { pageView, type PageView } from './state/pageView'
import { trackAppearance } from './state/trackAppearance'
import { WholeWebPage } from './WholeWebPage'

/** A page of the site: what editors published, and the products that it lists. */
export function HotsiteScreen(props: HotsiteProps) {
  const [page] = useState(() => createPage(props))
  useAppearances(props.screenProps.configs.screen_id, () => trackAppearance(page))
  useLayoutEffect(() => {
    const unmount = page.mount()
    void openPage(page)
    return unmount
  }, [page])
  return (
    <HotsitePageContext value={page}>
      <View style={fill}>
        <CurrentView />
        <FilterMessage />
      </View>
      <FilterLayer />
    </HotsitePageContext>
  )
}

/** A list that reloads stays mounted behind the spinner, so that unchanged rows aren't rendered again. */
function CurrentView() {
  const page = useHotsitePage()
  const blocks = useBlockPage()
  const isDrawn = ({ component, ...entry }: HotsiteEntry) =>
    Boolean(component?.type && drawPublished(component, { ...blocks, publication: entry }))
  const view = useHotsiteState((state) => pageView(state, page.props.screenProps.slugURL, isDrawn))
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
      return <Placeholder onRetry={() => retryPage(page)} />
    case 'filteredOut':
      return (
        <>
          <Toolbar />
          <NothingFound
            message="Altere os filtros e tente novamente"
            onRetry={() => void HotsiteService.clearListing(page)}
          />
        </>
      )
    case 'empty':
      return (
        <NothingFound message="Altere o termo de busca e tente novamente" onRetry={() => reloadPage(page)} />
      )
    case 'unknown':
      return <NothingFound message="Esta página não existe mais" onRetry={() => reloadPage(page)} />
    case 'list':
      return (
        <>
          <GarageHeader />
          <HotsiteList />
        </>
      )
  }
}

const NothingFound = (props: { message: string; onRetry: () => void }) => (
  <Placeholder icon="icon-search" title="Nenhum resultado encontrado" {...props} />
)

const fill: ViewStyle = { flex: 1 }
const cover: ViewStyle = { ...StyleSheet.absoluteFill, backgroundColor: 'white' }
