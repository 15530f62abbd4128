import { getPID } from '../core/bridge/nativeBridge'
import { keepCustomer } from '../store/actions/keepCustomer'
import { loadConfiguration } from '../store/configuration'
import type { PageStore } from '../store/productStore'
import { loadContext, setCookie } from '../store/session/cookies'
import { loadCookies } from '../store/session/loadCookies'
import type { PageProperties } from './PageProperties'

/** Fills the store with what shell and device know. The shell's word comes over the device's, which may be of another customer. */
export async function startPage({ dispatch }: PageStore, { configs, context }: PageProperties) {
  dispatch(loadConfiguration(configs))
  // Offers are made for the region of the postal code that the customer chose; the visit's own is a first guess.
  const loaded = dispatch(loadCookies()).then(({ qarvRegion }) =>
    dispatch(loadContext(qarvRegion ? { ...context, c_qarvRegion: qarvRegion } : context)),
  )
  const keepDevice = async () => {
    const id = await getPID()
    await loaded
    await dispatch(setCookie('QARV-PID', id))
  }
  await Promise.all([keepDevice(), dispatch(keepCustomer(loaded))])
}
