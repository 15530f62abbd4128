import type { BrandKey } from '../../core/brand'

/** Logs a call, and returns the sample. */
const say = (line: string, answer?: unknown) => async () => {
  console.warn(line)
  return answer
}
/** Logs a call with its arguments. */
const tell =
  (line: string) =>
  async (...given: unknown[]) =>
    console.warn(line, ...given)
const each = (make: (name: string) => unknown, ...names: string[]) =>
  Object.fromEntries(names.map((name) => [name, make(name)]))

/** Accepts a listener, but never sends an event. */
const ignoreListener = (line: string, ...given: unknown[]) => {
  console.warn(line, ...given)
  return { remove: () => undefined }
}

const samples: Record<BrandKey, { customerId: string; cartId: string }> = {
  ovra: { customerId: '11-10000001-1', cartId: '0b6d1c3e-52a7-4f0e-9d43-6a1f8f2b7c01' },
  teka: { customerId: '12-10000002-2', cartId: '4e9a7f10-8c25-4d6b-b1f7-2c3d5e6f7a02' },
  pilo: { customerId: '13-10000003-3', cartId: '5f1e2d3c4b5a69788796a5b4' },
  vrun: { customerId: '14-10000004-4', cartId: '6a2b3c4d5e6f708192a3b4c5' },
}

const context = {
  c_prime: 'false',
  preferredFreightOptionId: 'FAST',
  c_salesSolution: 'APP',
  c_qarvSid: '160000000000.1234567890123456',
  c_qarvUid: '0123456789abcdef'.repeat(6),
  c_qarvPid: '1600000000000.0.1234567890123456',
  c_qarvOpn: 'YSMESP',
  c_qarvEPar: 'sa_at_ov_fb_depart_carrossel0218',
  c_qarvChave: 'qarvChave',
  c_qarvFranq: 'qarvFranq',
}

/** Replaces the shell where the basket runs without one: returns sample data, and logs the other calls. */
export function sampleShell(brand: BrandKey | '') {
  const { customerId, cartId } = samples[brand || 'ovra']
  const token = `amostra-${brand || 'ovra'}-`.padEnd(64, '0')
  const deviceId = '123213123'
  const user = { email: 'cliente@amostra.example' }
  return {
    CartManager: {
      ...each(say, 'addAndGoToCart', 'getCartProductsCount', 'proceedToCheckout', 'notifyProductRemoved'),
      addAndGoToCartWithService: tell('addAndGoToCartWithService'),
      getCartId: async () => cartId,
    },
    AppContext: {
      ...each(say, 'getBazaarvoiceFingerprint', 'getSessionId', 'getToken', 'getUserId'),
      setExternalParameters: say('setExternalParameters'),
      getAdobeSegments: async () => '',
      getQarvContext: async () => context,
      getCredentials: async () => ({ customerId, token }),
      getUniqueDeviceIdentifier: say(`getUniqueDeviceIdentifier: ${deviceId}`, deviceId),
      getUserInfo: say(`getUserInfo ${JSON.stringify(user)}`, user),
    },
    AppConfig: { getConfigByName: (name: string) => console.warn(`getConfigByName ${name}`) },
    EventManager: {
      ...each(say, 'addListeners', 'addUserLoginListener', 'addUserLogoutListener'),
      ...each(say, 'addViewDidDisappearListener', 'sendEvent'),
      addListener: (event: string, handler: unknown) =>
        ignoreListener(`addListener: registering [ ${event} ] with function`, handler),
      addScreenDidAppearListener: () => ignoreListener('addScreenDidAppearListener'),
    },
    Analytics: each(
      tell,
      ...['logEvent', 'trackADBAction', 'trackADBCouponAction', 'trackADBKelmOffers', 'trackADBState'],
      ...['trackADBMobileFavoriteAction', 'trackADBMobileScreen', 'trackAppsFlyerEvent'],
    ),
    Navigation: {
      closeShellContainer: say('closeShellContainer'),
      requestLogin: async (origin: string) => {
        console.warn(`request Login: ${origin}`)
        return { logged: true }
      },
      requestAddressCreation: say('requestAddressCreation', { addressId: '1', zipCode: '01310100' }),
    },
  }
}
