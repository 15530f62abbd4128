import { AppContext } from '../shell'

/** The customer's id and token, as back ends expect them; empty texts for a visitor. */
export async function credentials() {
  const given = await AppContext.getCredentials()
  if (!given) throw new Error('Sessão indisponível')
  return { customerId: given.customerId ?? '', token: given.token ?? '' }
}
