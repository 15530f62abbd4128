import { AppContext } from '../shell'

/** Whose data a request is about, as back ends take it; empty texts for a visitor. */
export async function credentials() {
  const given = await AppContext.getCredentials()
  if (!given) throw new Error('Sessão indisponível')
  return { customerId: given.customerId ?? '', token: given.token ?? '' }
}
