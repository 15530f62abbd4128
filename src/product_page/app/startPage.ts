import { BrandManager } from '../../core/brand'
import { logFailure, orElse } from '../../core/failures'
import { currentCustomer } from '../../core/session'
import { getPID, getUser } from '../core/bridge/nativeBridge'
import { loadConfiguration } from '../store/configuration'
import { loadContext, setCookie } from '../store/cookies'
import { loadCookies } from '../store/loadCookies'
import type { PageStore } from '../store/productStore'
import type { PageProperties } from './PageProperties'

type Keep = (name: string, value?: string | boolean) => Promise<unknown>

/** Fills the store with what shell and device know. The shell's word comes over the device's, which may be of another customer. */
export async function startPage({ dispatch }: PageStore, { configs, context }: PageProperties) {
  dispatch(loadConfiguration(configs))
  const loaded = dispatch(loadCookies()).then(() => dispatch(loadContext(context)))
  const keep: Keep = (name, value) => loaded.then(() => dispatch(setCookie(name, value)))
  await Promise.all([keepDevice(keep), keepCredentials(keep), keepUser(keep)])
}

const keepDevice = async (keep: Keep) => keep('QARV-PID', await getPID())

async function keepCredentials(keep: Keep) {
  const { customerId, token } = await currentCustomer()
  await Promise.all([keep('customer.id', customerId), keep('customer.api.token', token)])
}

/** Without a nickname nobody is logged in. */
async function keepUser(keep: Keep) {
  try {
    const { nickname, isPrime } = await getUser()
    const isSubscriber = Boolean(nickname && isPrime)
    await Promise.all([
      keep('c_prime', isSubscriber),
      keep(`${BrandManager.brand}Nick`, nickname || undefined),
    ])
  } catch (failure) {
    logFailure('ProductPage', failure)
    void orElse('ProductPage', undefined, () => keep('c_prime', false))
  }
}
