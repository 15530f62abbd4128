import { BrandManager } from '../../core/brand'
import { logFailure, orElse } from '../../core/failures'
import { getCredentials, getPID, getUser } from '../core/bridge/nativeBridge'
import { loadConfiguration } from '../store/configuration'
import { loadContext, setCookie } from '../store/cookies'
import { loadCookies } from '../store/loadCookies'
import type { PageDispatch, PageStore } from '../store/productStore'
import type { PageProperties } from './PageProperties'

/** Fills the store with what shell and device know. What the device kept comes first: it may be another customer's. */
export async function startPage({ dispatch }: PageStore, { configs, context }: PageProperties) {
  dispatch(loadConfiguration(configs))
  await dispatch(loadCookies())
  dispatch(loadContext(context))
  await Promise.all([keepDevice(dispatch), keepCredentials(dispatch), keepUser(dispatch)])
}

const keepDevice = async (dispatch: PageDispatch) => dispatch(setCookie('QARV-PID', await getPID()))

async function keepCredentials(dispatch: PageDispatch) {
  const { customerId, token } = await getCredentials()
  await Promise.all([
    dispatch(setCookie('customer.id', customerId)),
    dispatch(setCookie('customer.api.token', token)),
  ])
}

/** Without a nickname nobody is logged in. */
async function keepUser(dispatch: PageDispatch) {
  try {
    const { nickname, isPrime } = await getUser()
    await Promise.all([
      dispatch(setCookie('c_prime', Boolean(nickname && isPrime))),
      dispatch(setCookie(`${BrandManager.brand}Nick`, nickname || undefined)),
    ])
  } catch (failure) {
    logFailure('ProductPage', failure)
    void orElse('ProductPage', undefined, () => dispatch(setCookie('c_prime', false)))
  }
}
