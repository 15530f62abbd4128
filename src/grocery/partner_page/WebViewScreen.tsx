/*
 * Shows a page of the partner's site as a screen in the grocery's navigation, and turns some of
 * its links into moves of the app. The address is built from the route's params and the token in
 * the store, so it changes when the token does. Links and address changes both go through
 * `mayOpen`, where `moveTo` decides whether the page shows, the screen closes, the customer is
 * logged out or a market opens on a new screen.
 */
import { useRoute, type RouteProp } from '@react-navigation/native'
import { useRef } from 'react'
import { View } from 'react-native'
import { logFailure } from '../../core/failures'
import { useBackKey } from '../../core/shell'
import { openLink } from '../../platform/links'
import { StatusBar } from '../../platform/StatusBar'
import type { WebPageHandle } from '../../platform/WebPage'
import { groceryAnalytics } from '../analytics'
import { useGroceryConfig } from '../api/groceryConfig'
import { groceryNavigation } from '../navigation'
import { appActions } from '../store/appSlice'
import { useGrocery, useGroceryDispatch } from '../store/GroceryState'
import { Toolbar } from '../ui/Toolbar'
import { pageAddress, pathOf, type PageAsked } from './pageAddress'
import { moveTo, withoutQuery } from './pageMoves'
import { addressWatch, withoutFooter, type PartnerMessage } from './partnerMessage'
import { PartnerPage } from './PartnerPage'

/** A page of the partner's site among the grocery's screens, with the customer logged in. */
export function WebViewScreen() {
  const { key, params = {} } =
    useRoute<RouteProp<{ WEBVIEW: (PageAsked & { title?: string }) | undefined }>>()
  const dispatch = useGroceryDispatch()
  const apiToken = useGrocery(({ app }) => app.apiToken)
  const config = useGroceryConfig()
  const address = pageAddress(params, config.BASE_URL, apiToken)
  const page = useRef<WebPageHandle>(null)
  const canGoBack = useRef(false)

  /** A page may ask twice, or after it has been left. */
  function leave() {
    // `key` belongs to this screen's own route. Once another route is on top, the check fails and
    // a late call can't close that other screen.
    if (groceryNavigation.current()?.key === key) groceryNavigation.back()
  }
  function back() {
    if (canGoBack.current) page.current?.back()
    else leave()
  }
  useBackKey(back)

  // Not a plain question: it carries out the move as well as answering. It returns true only for
  // `show`; for the other moves the app has acted, and the web view must stay where it is.
  function mayOpen(link: string) {
    const move = moveTo(link, pathOf(params), config)
    if (move.kind === 'leave') leave()
    if (move.kind === 'logOut') dispatch(appActions.confirmLogout())
    if (move.kind === 'market') groceryNavigation.push('WEBVIEW', { storeSlug: move.storeSlug })
    return move.kind === 'show'
  }
  // `event` only adds an analytics entry; the message is still handled by its type below.
  function hear({ type, data = '', params, event }: PartnerMessage) {
    if (event) groceryAnalytics.emit('webview', { type, params })
    if (type === 'closeWindow') leave()
    if (type === 'openUrl') openLink(data).catch((failure) => logFailure('openUrl error: ', failure))
    // The site has already changed its address without a load, so `mayOpen` is called for what it
    // does and its answer is dropped. A change to `/mercados?tipo=1` is read as `/mercados`, one
    // of the app's own lists, and closes the screen. `canGoBack` is set first, by comparing with
    // the opening address without queries.
    if (type === 'changeUrl') {
      canGoBack.current = withoutQuery(address) !== withoutQuery(data)
      mayOpen(withoutQuery(data))
    }
  }
  return (
    <View style={{ flex: 1, backgroundColor: 'white' }}>
      <StatusBar backgroundColor="white" barStyle="dark-content" />
      {params.title && <Toolbar title={params.title} noMargin onBack={back} />}
      <PartnerPage
        // After a logout no way back leads to the pages from before it, whose addresses hold the token.
        key={address}
        ref={page}
        address={address}
        script={addressWatch + withoutFooter}
        hidesWhileLoading
        mayOpen={mayOpen}
        onCanGoBack={(can) => (canGoBack.current = can)}
        onBack={leave}
        onMessage={hear}
      />
    </View>
  )
}
