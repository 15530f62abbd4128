import { readText } from '../../core/answers'
import { orElse } from '../../core/failures'
import { callShell } from '../../core/shell'
import { canOpenLink } from '../../platform/links'
import { customerPlace } from '../../offers'
import { osName } from '../../platform/os'
import { getCartId, getCredentials } from '../shell/credentials'
import { getIntegrationManager } from '../shell/integrationManager'
import type { BffSessionCreateRequest } from '../bff/protocol'
import { agreeOnPlace } from './agreedPlace'
import { runningConfig } from './queryCache'
import { createAppSessionRequest, sendToSession } from './sessionRequests'
import { customerEra } from './sessionSteps'

const walletLink = 'ivudigital://payment'

/** Opens a session for the current customer and the shell's cart. Rejects if cart, visit or device can't be read. */
export async function createAppSessionStateless() {
  const era = customerEra()
  const { api, temporaryWishlistId, valetId, linkedDelivery, enableBypassCartContext } = runningConfig()
  const { customerId, token } = await getCredentials()
  const qarvContext = { ...(await visit()), ...(await campaign()) }
  const cartId = await getCartId()
  const hasWalletAppInstalled = await canOpenLink(walletLink)
  const place = await customerPlace()
  const opening: BffSessionCreateRequest = {
    hasWalletAppInstalled,
    customerId,
    cartId,
    qarvContext,
    valetId: valetId ?? '',
    // The shell may keep it as a number.
    zipCode: readText(place?.cep) ?? '',
    addressId: place?.addressId ?? '',
    temporaryWishlistId: temporaryWishlistId ?? '',
    preferredFreightOptionId: linkedDelivery?.current() ?? '',
    shouldBypassCartContext: enableBypassCartContext ?? true,
  }
  const answer = await sendToSession(createAppSessionRequest(api?.paymentBFF ?? '', token, opening))
  if (era === customerEra()) agreeOnPlace(place)
  return answer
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

/** The campaign that led the customer here. */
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
