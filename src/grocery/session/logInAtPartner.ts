import { readRecord, readText } from '../../core/answers'
import type { HttpClientFactory } from '../../core/api'
import { replyOf } from '../../core/failures'
import { currentCustomer, logIn, renewedCustomer } from '../../core/session'
import { customerPlace } from '../../offers'

type Client = ReturnType<typeof HttpClientFactory.getDefaultClient>
type Login = {
  /** Has the shell ask for the login even where somebody is logged in. */
  asksAlways?: boolean
  /** Reaches the API of the partner's site. */
  client: Client
  signal: AbortSignal
}

/**
 * Exchanges the customer's login for a token of the partner's. A visitor is asked to log in first. Gives nothing when
 * the visitor refuses, or when the request was cancelled.
 */
export async function logInAtPartner({ asksAlways, client, signal }: Login) {
  const place = await customerPlace()
  let customer = asksAlways ? undefined : await currentCustomer()
  if (!customer?.customerId && !signal.aborted) {
    if (!(await logIn('HOME'))) return undefined
    customer = await currentCustomer()
  }
  if (signal.aborted) return undefined
  if (!customer?.customerId) throw new Error('Login sem credenciais')
  const exchange = (known: Customer) => loginWithOvra(client, known, place?.cep)
  const apiToken = await exchange(customer).catch(async (failure: unknown) => {
    // The customer's own token may have run out.
    if (replyOf(failure).status !== 401) throw failure
    return exchange(await renewedCustomer())
  })
  return signal.aborted ? undefined : { apiToken, place }
}

async function loginWithOvra(client: Client, customer: Customer, postalCode?: string) {
  const { data } = await client.post('auth/ovrana', {
    customer_id: customer.customerId,
    access_token: customer.token,
    postal_code: postalCode ?? null,
  })
  const token = readText(readRecord(data).api_token)
  if (!token) throw new Error('Login sem token')
  return token
}
type Customer = { customerId: string; token: string }
