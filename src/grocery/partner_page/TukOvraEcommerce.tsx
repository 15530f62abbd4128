/*
 * Runs the partner's site as a whole shell screen: it logs the customer in first, then shows the
 * site with the token in its address. A failed login shows a toast and closes the container. Once
 * the site is open, `canGoBack` is shared by the back key and the page's messages, and decides
 * between a step back and closing. Closing means closing the shell container, since there is no
 * grocery screen beneath.
 */
import { useEffect, useRef } from 'react'
import { HttpClientFactory } from '../../core/api'
import { logFailure } from '../../core/failures'
import type { SessionNews } from '../../core/session'
import { NativeBridge, useBackKey } from '../../core/shell'
import { openLink } from '../../platform/links'
import { StatusBar } from '../../platform/StatusBar'
import { showToast } from '../../platform/toast'
import type { WebPageHandle } from '../../platform/WebPage'
import { apiAddress } from '../api/clients'
import { groceryConfig, useGroceryConfig } from '../api/groceryConfig'
import { GroceryLoadingView } from '../entry/GroceryLoadingView'
import { usePartnerLogin } from '../session/usePartnerLogin'
import { groceryTheme } from '../ui/groceryTheme'
import { linkedAddress, type SiteLink } from './pageAddress'
import { withoutQuery } from './pageMoves'
import { addressWatch, type PartnerMessage } from './partnerMessage'
import { PartnerPage } from './PartnerPage'
import { tellShopping } from './tellShopping'

/** The partner's site, without the grocery's own screens. */
export function TukOvraEcommerce({ customerId, token, deepLink }: TukOvraEcommerceProps) {
  const { state } = usePartnerLogin({
    opened: { customerId, token },
    asksAlways: true,
    client: partnerSiteClient,
  })
  // Keyed on the status alone, so the toast and the closing happen once for each change to
  // `failed`, not on every render.
  useEffect(() => {
    if (state.status !== 'failed') return
    showToast('Não foi possível entrar no mercado. Tente novamente.')
    close()
  }, [state.status])
  // `login` stays false both while waiting and after a failure, so the loading view covers the
  // time until the container has closed.
  const login = state.status === 'ready' && state.data
  return login ? <PartnerSite link={deepLink ?? {}} apiToken={login.apiToken} /> : <GroceryLoadingView />
}
type TukOvraEcommerceProps = SessionNews & {
  /** The page to open: the market list, unless it is named. */
  deepLink?: SiteLink
}

function PartnerSite({ link, apiToken }: { link: SiteLink; apiToken: string }) {
  const { BASE_URL } = useGroceryConfig()
  const address = linkedAddress(link, BASE_URL, apiToken)
  const page = useRef<WebPageHandle>(null)
  // A ref rather than state: it changes with page events and is only read in handlers, so no
  // render is needed.
  const canGoBack = useRef(false)
  useBackKey(() => {
    if (canGoBack.current) page.current?.back()
    else close()
  })

  // For `changeUrl` only the part before the `?` is compared with the opening address. Opened at
  // `/mercados?api_token=a&v=1.2`, a move to `/mercados?tipo=1` still counts as the first page,
  // while `/ajuda` allows a step back. A `back` message closes on the first page and does nothing
  // elsewhere. Types not named here go to `tellShopping`.
  function hear({ type, data = '', params }: PartnerMessage) {
    if (!type) return
    if (type === 'closeWindow') close()
    else if (type === 'changeUrl') canGoBack.current = withoutQuery(address) !== withoutQuery(data)
    else if (type === 'back') {
      if (!canGoBack.current) close()
    } else if (type === 'openUrl') openLink(data).catch((failure) => logFailure('openUrl error: ', failure))
    else tellShopping(type, params)
  }
  return (
    <>
      <StatusBar backgroundColor={groceryTheme.colors.primary} barStyle="light-content" />
      <PartnerPage
        ref={page}
        address={address}
        script={addressWatch}
        onCanGoBack={(can) => (canGoBack.current = can)}
        onBack={close}
        onMessage={hear}
      />
    </>
  )
}

const close = () => NativeBridge.Navigation.closeShellContainer()

/**
 * Built outside a component, so it reads the address with `groceryConfig()` when it is called
 * instead of using the hook.
 */
const partnerSiteClient = (signal: AbortSignal) =>
  HttpClientFactory.getDefaultClient(apiAddress(groceryConfig().BASE_URL), {
    signal,
    headers: { 'X-Requested-With': 'XMLHttpRequest' },
  })
