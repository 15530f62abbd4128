import { submitCr } from '../../core/api'
import { optInAddress } from './optInAddress'

type Fields = Partial<Record<string, string>>

/** Signs a customer up as the block says, and a friend beside them where one is named; rejects unless all were accepted. */
export async function signUp(brandName: string, component: Fields, email: string, friend: string) {
  const { opt, eventId, eventName, origin, confirmation, mgmEventId } = component
  const own = {
    mail: email,
    o: origin,
    opt,
    send_email: confirmation === 'true',
    event_name: eventName,
    event_id: eventId,
    m: brandName,
  }
  const friends = mgmEventId && friend ? [{ ...own, mail: friend, o: mgmEventId, event_id: mgmEventId }] : []
  const address = optInAddress(brandName)
  const answers = await Promise.all([own, ...friends].map((parameters) => submitCr(address, parameters)))
  const refused = answers.find(({ success }) => !success)
  if (refused) throw new Error(`Recusado: ${refused.statusCode}`)
}
