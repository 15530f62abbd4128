import { optInAddress } from '../../content_blocks'
import { readRecord, readText } from '../../core/answers'
import { backEnd, submitCr } from '../../core/api'
import { orElse } from '../../core/failures'
import { address } from '../../platform/address'
import type { Owner } from '../../vertical_widgets'

const campaign = 8050395

/**
 * Tells the marketing service of a customer's new vehicle, without waiting for the outcome. Customers without an e-mail
 * address are left out.
 */
export const signUpOwner = (owner: Owner, vehicleId: string) =>
  orElse('garage opt-in error', undefined, async () => {
    const mail = await emailOf(owner)
    if (!mail) return
    const parameters = {
      mail,
      o: campaign,
      opt: 'in',
      epar: 'garagem',
      send_email: true,
      event_name: 'CD_GARAGEM_BV',
      event_id: campaign,
      m: 'ovrana',
      garagem: vehicleId,
    }
    await submitCr(optInAddress(parameters.m), parameters)
  })

async function emailOf({ id, token }: Owner) {
  const client = backEnd('garage/customerApiClient').bare({ headers: { 'access-token': token ?? undefined } })
  const { data } = await client.get(address`/customer/${id}`)
  return readText(readRecord(data).email)
}
