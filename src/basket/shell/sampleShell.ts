import type { BrandKey } from '../../core/brand'

const say =
  (name: string, answer?: unknown) =>
  async (...given: unknown[]) => {
    console.warn(name, ...given)
    return answer
  }
const saying = (...names: string[]) => Object.fromEntries(names.map((name) => [name, say(name)]))

/** No event ever comes. */
const deaf = (event: string) => {
  console.warn('addListener', event)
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

/** Stands in for the shell where the basket runs without one: answers samples, and tells of every other call. */
export function sampleShell(brand: BrandKey | '') {
  const { customerId, cartId } = samples[brand || 'ovra']
  const token = `amostra-${brand || 'ovra'}-`.padEnd(64, '0')
  return {
    CartManager: {
      ...saying('addAndGoToCart', 'addAndGoToCartWithService', 'getCartProductsCount'),
      ...saying('proceedToCheckout', 'notifyProductRemoved'),
      getCartId: async () => cartId,
    },
    AppContext: {
      ...saying(
        'getBazaarvoiceFingerprint',
        'getSessionId',
        'getToken',
        'getUserId',
        'setExternalParameters',
      ),
      getAdobeSegments: async () => '',
      getQarvContext: async () => context,
      getCredentials: async () => ({ customerId, token }),
      getUniqueDeviceIdentifier: say('getUniqueDeviceIdentifier', '123213123'),
      getUserInfo: say('getUserInfo', { email: 'cliente@amostra.example' }),
    },
    AppConfig: { getConfigByName: (name: string) => console.warn('getConfigByName', name) },
    EventManager: {
      ...saying('addListeners', 'addUserLoginListener', 'addUserLogoutListener'),
      ...saying('addViewDidDisappearListener', 'sendEvent'),
      addListener: deaf,
      addScreenDidAppearListener: deaf,
    },
    Analytics: saying(
      ...['logEvent', 'trackADBAction', 'trackADBCouponAction', 'trackADBKelmOffers', 'trackADBState'],
      ...['trackADBMobileFavoriteAction', 'trackADBMobileScreen', 'trackAppsFlyerEvent'],
    ),
    Navigation: {
      closeShellContainer: say('closeShellContainer'),
      requestLogin: say('requestLogin', { logged: true }),
      requestAddressCreation: say('requestAddressCreation', { addressId: '1', zipCode: '01310100' }),
    },
  }
}
