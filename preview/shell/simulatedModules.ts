/*
 * Builds the set of modules through which the app's screens talk to their shell, all backed by the
 * one phone passed in. Operations with an effect hand over to that phone or call the customers'
 * back end; the others return fixed values or do nothing. No state is kept here, so modules such
 * as ShellEventManager, Navigation and CartManager see the same customer, cart and attribution.
 * The customer is looked up anew at each call, so a login or logout shows in the next answer
 * without building the modules again.
 */
import { people, type Person } from '../../backends/people'
import type { BrandKey } from '../../src/core/brand'
import type { Credentials, ShellModules, UserInfo } from '../../src/core/shell'
import { featureConfigurations } from './featureConfigurations'
import type { SimulatedCustomer } from './SimulatedCustomer'
import { visitContext } from './visitContext'

/**
 * The answer while no customer is logged in, and the base under a person's fields:
 * isConnectedWithFacebook, for one, stays false for everybody.
 */
const nobody: UserInfo = {
  customerId: '',
  name: '',
  email: '',
  nickname: '',
  type: '',
  document: '',
  isPrime: false,
  isConnectedWithFacebook: false,
}

/** What the operations need from the shell, besides the customer. */
type Phone = SimulatedCustomer & {
  readonly brand: BrandKey
  firstLaunch: boolean
  attribution: Record<string, string>
  readonly location: Record<string, unknown> | null
  keepLocation: (location: Record<string, unknown>) => void
  close: () => void
  openLink: (link: string) => void
  hear: (event: string, payload?: unknown) => void
  checkOut: (cookies: object) => void
}

/** What each operation of the shell does in the preview. Those that only report something do nothing. */
export function simulatedModules(shell: Phone, backEnds: string): ShellModules {
  const nothing = () => undefined
  const user = async (): Promise<UserInfo> => {
    if (!shell.customer) return nobody
    // The default 'PF' applies only to people whose type is undefined.
    const { customerId, name, email, nickname, document, type = 'PF' }: Person = people[shell.customer]
    const { isPrime } = shell
    return { ...nobody, customerId, name, email, nickname, document, isPrime, type }
  }
  const credentials = async (): Promise<Credentials> => shell.credentials()
  const close = () => shell.close()
  /** Creates an address at once, as if the customer had filled in the form. */
  const addAddress = async () => {
    const { customerId, token } = shell.credentials()
    // A null in the headers would be sent as the text "null", hence the empty string.
    const headers = { 'access-token': token ?? '' }
    const answer = await fetch(`${backEnds}/customers/customer/${customerId}/address`, {
      method: 'POST',
      headers,
    })
    // fetch also resolves for error statuses, so only this check makes the operation reject.
    if (!answer.ok) throw new Error('Endereço não criado')
    const { id = '', zipCode = '' } = (await answer.json()) as { id?: string; zipCode?: string }
    return { addressId: id, zipCode }
  }
  return {
    ShellEventManager: {
      setBundleInfo: nothing,
      // Changes the phone's attribution in place: new parameters replace those of the same name
      // and leave the rest, and visitContext reads the result.
      setExternalParameters: (params) => Object.assign(shell.attribution, params),
      getBazaarvoiceFingerprint: async () => 'impressao-1',
      // Only a forced call renews the token; otherwise the current one is returned, or '' when
      // there is none.
      getToken: async (force) => (force ? shell.renewToken() : (shell.credentials().token ?? '')),
      getUser: user,
      // Goes through `user`, so it gives '' while nobody is logged in.
      getCustomerId: async () => (await user()).customerId,
      getUserId: async () => shell.visitorId,
      // Must stay equal to c_qarvSid in visitContext, which reports the same session.
      getSessionId: async () => 'sessao-1',
      getCredentials: credentials,
      getQarvContext: async () => visitContext(shell),
      getAdobeSegments: async () => (shell.customer ? people[shell.customer].segments.join(',') : null),
      getUniqueDeviceIdentifier: async () => 'aparelho-1',
      refreshNotificationBadge: nothing,
      openInAppRating: nothing,
      setUserSegments: nothing,
      getCustomRegion: async () => 'SP',
      trackSearchImpression: nothing,
      trackEvent: nothing,
      trackImpression: nothing,
      trackGAEvent: nothing,
      setCartBadgeCount: nothing,
      getUTMParams: async () => ({ utm_source: 'app', utm_medium: 'organic', utm_campaign: '' }),
      setStoreUserLocation: (location) => shell.keepLocation(location),
      getStoreUserLocation: async () => shell.location,
      openDeliveryTracking: (url) => shell.openLink(url),
      sendNotification: (event, payload) => shell.hear(event, payload),
      closeShellContainer: close,
    },
    ShellAnalytics: {
      logEvent: nothing,
      trackState: nothing,
      trackAction: nothing,
      trackAdbMobileScreen: nothing,
      trackADBMobileFavoriteAction: nothing,
      trackADBCouponAction: nothing,
      trackADBKelmOffers: nothing,
      logEventOnFacebook: nothing,
      logEventWithValueOnFacebook: nothing,
      logPurchaseOnFacebook: nothing,
      logEventOnFirebase: nothing,
    },
    ShellCrash: { trace: nothing, logException: nothing },
    Navigation: {
      closeShellContainer: close,
      requestLogin: async () => {
        // A null nextLogin stands for a refused login: the customer stays as before.
        if (!shell.nextLogin) return { logged: false }
        // A customer who is already logged in wins over nextLogin, so asking again never switches
        // accounts.
        shell.login(shell.customer ?? shell.nextLogin)
        return { logged: true }
      },
      requestAddressCreation: addAddress,
      isFirstLaunch: async () => shell.firstLaunch,
    },
    CartManager: {
      getCartId: async () => {
        // The cart's id is read only once this has settled; read earlier, it could precede the
        // filling of the cart.
        await shell.filled
        return shell.cartId
      },
      // `void` drops the result, so the caller gets nothing to wait for.
      addProductToCart: (product) => void shell.addToCart(product),
      productRemoved: (sku) => shell.removeFromCart(sku),
      proceedToCheckout: ({ webviewCookies }) => shell.checkOut(webviewCookies ?? {}),
      notifyProductRemoved: ({ sku = '' }) => shell.removeFromCart(sku),
    },
    EventManager: {
      sendEvent: (event, payload) => shell.hear(event, payload),
      temporaryListMigrationSuccess: () => shell.emit('reloadWishlist', shell.credentials()),
      trackFlowsenseEvent: nothing,
    },
    Analytics: {
      logEvent: nothing,
      trackADBAction: nothing,
      trackADBState: nothing,
      trackAppsFlyerEvent: nothing,
      trackADBKelmOffers: nothing,
      trackADBCouponAction: nothing,
    },
    AppConfig: {
      // An unknown name gets empty extras, so that a caller can read `extras` without checking.
      getConfigByName: async (name) => featureConfigurations(backEnds, shell.brand)[name] ?? { extras: {} },
    },
    Log: {},
  }
}
