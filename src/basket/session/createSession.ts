import { orElse } from '../../core/failures'
import { callShell } from '../../core/shell'
import { canOpenLink } from '../../platform/links'
import { osName } from '../../platform/os'
import { getCartId, getCredentials } from '../shell/credentials'
import { getUserLocation } from '../shell/userLocation'
import { getIntegrationManager } from '../shell/integrationManager'
import type { BffSessionCreateRequest } from '../bff/protocol'
import { runningConfig } from './queryCache'
import { createAppSessionRequest, sendToSession } from './sessionRequests'

const walletLink = 'ivudigital://payment'

/** Opens a session for who is here, with the shell's cart. Without that cart, the context or the device there is none. */
export async function createAppSessionStateless() {
  const { api, temporaryWishlistId, valetId, queryParams, enableBypassCartContext } = runningConfig()
  const { customerId, token } = await getCredentials()
  const qarvContext = { ...(await visit()), ...(await campaign()) }
  const cartId = await getCartId()
  const opening: BffSessionCreateRequest = {
    hasWalletAppInstalled: await canOpenLink(walletLink),
    customerId,
    cartId,
    qarvContext,
    valetId: valetId ?? '',
    ...(await place()),
    temporaryWishlistId: temporaryWishlistId ?? '',
    preferredFreightOptionId: queryParams?.preferredFreightOptionId ?? '',
    shouldBypassCartContext: enableBypassCartContext ?? true,
  }
  return sendToSession(createAppSessionRequest(api?.paymentBFF ?? '', token, opening))
}

async function visit() {
  const context = getIntegrationManager().getAppContext()
  const values = await context.getQarvContext()
  return {
    qarvSid: values?.c_qarvSid,
    qarvUid: values?.c_qarvUid,
    qarvPid: await context.getUniqueDeviceIdentifier(),
    qarvOpn: values?.c_qarvOpn,
    qarvEPar: values?.c_qarvEPar,
    qarvChave: values?.c_qarvChave,
    qarvFranq: values?.c_qarvFranq,
    os: osName,
  }
}

/** What led the customer here. */
async function campaign() {
  const params = await orElse('Error on getting UTM params', undefined, async () =>
    callShell('ShellEventManager', 'getUTMParams'),
  )
  return {
    utmCampaign: params?.utm_campaign ?? '',
    utmSource: params?.utm_source ?? '',
    utmMedium: params?.utm_medium ?? '',
    utmContent: params?.utm_content ?? '',
  }
}

/** Where the shell last knew the customer. */
async function place() {
  const location = await orElse('Error on getting user location.', undefined, getUserLocation)
  return { zipCode: location?.cep ?? '', addressId: location?.addressId ?? '' }
}
