import { getPID } from '../shell/nativeBridge'
import { keepCustomer } from '../customer/keepCustomer'
import { postalCodeOfShell } from '../place/postalCode'
import { loadConfiguration } from '../store/configuration'
import type { PageStore } from '../store/productState'
import { loadContext, setCookie } from '../store/session/cookies'
import { loadCookies } from '../store/session/loadCookies'
import type { PageProperties } from './PageProperties'

/** Fills the store from the shell and the device's cookies. The shell takes precedence: the cookies may be outdated. */
export async function startPage({ dispatch }: PageStore, { configs, context }: PageProperties) {
  dispatch(loadConfiguration(configs))
  async function load() {
    const [{ persistentCep, qarvRegion }, shownCep] = await Promise.all([
      dispatch(loadCookies()),
      postalCodeOfShell(),
    ])
    // The stored region belongs to the stored postal code, so it is used only if the shell doesn't show another place.
    const isThere = persistentCep && [persistentCep, ''].includes(shownCep)
    dispatch(loadContext(isThere && qarvRegion ? { ...context, c_qarvRegion: qarvRegion } : context))
  }
  const loaded = load()
  const keepDevice = async () => {
    const id = await getPID()
    await loaded
    await dispatch(setCookie('QARV-PID', id))
  }
  await Promise.all([keepDevice(), dispatch(keepCustomer(loaded))])
}
