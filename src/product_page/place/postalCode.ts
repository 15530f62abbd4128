import { address, withQuery } from '../../platform/address'
import { osName } from '../../platform/os'
import { orElse } from '../../core/failures'
import { customerNow } from '../../core/session'
import { callShell } from '../../core/shell'
import { inTime } from '../../core/timing'
import { placeOfShell, placeText, removeCepMask } from '../../offers'
import { fetchJSON } from '../requests/requests'
import { getUserLocation } from '../shell/device'
import { CEP_COOKIE, SELECTED_FROM_ADDRESSES, setCookie } from '../store/session/cookies'
import type { PageThunk } from '../store/productState'
import { setCepTimestamp, toggleCepSync } from '../store/session/customer'
import { readPlace, readPlaces } from './readPlace'

/** Takes a postal code over for the whole page and the next visits; completes when the device keeps it. */
export const savePostalCode =
  (cep: string, { isOfAddress = false } = {}): PageThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch(toggleCepSync(true))
    await dispatch(setCookie(SELECTED_FROM_ADDRESSES, isOfAddress))
    await dispatch(setCookie(CEP_COOKIE, removeCepMask(cep)))
    dispatch(setCepTimestamp(Date.now()))
  }

/** The customer's last choice, for as long as the shell is still to hear of it. */
let untold: { cep: string; customerId: string } | undefined

/**
 * Tells the shell, and so the other screens, where the customer buys. An address that the shell keeps there says more than
 * its postal code and stays, unless the customer has just chosen among the saved ones.
 */
export const setUserLocation =
  (cep: string, { isOfAddress = false } = {}): PageThunk<Promise<void>> =>
  async (_dispatch, getState) => {
    const state = getState()
    const choice = { cep, customerId: customerNow() }
    untold = choice
    const coordinate = (value?: number) => (osName === 'android' ? value : String(value ?? ''))
    await orElse('setUserLocation', undefined, async () => {
      const url = state.configuration.endpoints.geolocation + address`/${cep}`
      const body = readPlace((await fetchJSON<unknown>(url)).body)
      const kept = isOfAddress ? null : await inTime(placeOfShell(), null)
      // The screens would follow the shell back to a place that the customer has left since.
      if (untold !== choice || (kept?.type === 'CUSTOMER_ADDRESS' && cepOf(kept) === cep)) return
      callShell('ShellEventManager', 'setStoreUserLocation', {
        type: 'SEARCH_CEP',
        customerId: choice.customerId,
        latitude: coordinate(body.latitude),
        longitude: coordinate(body.longitude),
        text: placeText({ ...body, complement: undefined }, cep),
        cep: body.number ?? cep,
      })
    })
    if (untold === choice) untold = undefined
  }

/** Takes over a postal code that the customer chose. The shell hears of it: its location bar holds for the next product. */
export const choosePostalCode =
  (cep: string, from?: { isOfAddress: boolean }): PageThunk<Promise<void>> =>
  async (dispatch) => {
    await dispatch(savePostalCode(cep, from))
    void dispatch(setUserLocation(removeCepMask(cep), from))
  }

/** Takes over the postal code of where the device is, unless another is chosen meanwhile. Gives whether there is one. */
export const getZipCodeByGeolocation = (): PageThunk<Promise<boolean>> => (dispatch, getState) =>
  orElse('getZipCodeByGeolocation', false, async () => {
    const chosen = getState().session.cookies[CEP_COOKIE]
    const { latitude, longitude } = (await getUserLocation()).coords
    const url = withQuery(getState().configuration.endpoints.geolocation, { latitude, longitude })
    const [place] = readPlaces((await fetchJSON<unknown>(url)).body)
    const cep = place?.number
    if (cep && getState().session.cookies[CEP_COOKIE] === chosen) await dispatch(choosePostalCode(cep))
    return Boolean(cep)
  })

/** The postal code that the shell's location bar shows, or is about to, as digits; an empty text for none. */
export async function postalCodeOfShell() {
  if (untold?.customerId === customerNow()) return untold.cep
  return cepOf(await placeOfShell())
}
const cepOf = (place: Awaited<ReturnType<typeof placeOfShell>>) =>
  typeof place?.cep === 'string' ? removeCepMask(place.cep) : ''

/** Takes over the postal code that the customer chose in the shell's location bar; the one that is known stays as it is. */
export const setUserCepFromLocationBar =
  (cep?: unknown): PageThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const known = getState().session.cookies[CEP_COOKIE]
    if (typeof cep !== 'string' || !cep) return
    if (removeCepMask(cep) !== untold?.cep) untold = undefined
    if (removeCepMask(cep) !== known) await dispatch(savePostalCode(cep))
  }

/** Takes over the postal code that the shell's location bar shows. */
export const getUserCepFromLocationBar = (): PageThunk<Promise<void>> => (dispatch) =>
  orElse('getUserCepFromLocationBar', undefined, async () =>
    dispatch(setUserCepFromLocationBar(await postalCodeOfShell())),
  )
