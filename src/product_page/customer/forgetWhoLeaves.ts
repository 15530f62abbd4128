import { BrandManager } from '../../core/brand'
import { cookieJar } from '../../core/cookies'
import { orElse } from '../../core/failures'
import { mirrorSession } from '../../core/session'
import { placeCookies } from '../../offers'
import { CEP_COOKIE, SELECTED_FROM_ADDRESSES } from '../store/session/cookies'

/** Deletes a customer's data from the device after a logout or a change of customer, even while no page is open. */
export const forgetWhoLeaves = () =>
  mirrorSession(({ customerId }, before) => {
    if (!before?.customerId || before.customerId === customerId) return
    const theirs = ['customer.id', 'c_prime', `${BrandManager.brand}Nick`, ...ofTheirPlace]
    void orElse('ProductPage', undefined, () => Promise.all(theirs.map((name) => cookieJar.remove(name))))
    void placeCookies.get(CEP_COOKIE)
  })

const ofTheirPlace = [SELECTED_FROM_ADDRESSES, 'c_customRegion', 'qarvRegion']
