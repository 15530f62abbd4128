/*
 * Talks to the offers API: one call gathers the pages of the offer list, the other posts an
 * activation. Both build their client through `clientAt`, which reads the credential from the
 * settings at that moment.
 */
import { readNumber, readRecords } from '../../../core/answers'
import { HttpClient } from '../../../core/api'
import { withQuery } from '../../../platform/address'
import { logFailure } from '../../../core/failures'
import { readOffer } from '../readOffer'

type OfferPage = { content?: unknown; totalPages?: unknown }
type Activation = { customerId: string; offerId: string; token: string }

/** The stores' own API. It gets none of the app's headers, only the credential from the settings. */
const settings = () => globalThis.configManager.getConfigByPath('kelm')
const clientAt = (address: string) =>
  new HttpClient(address, { headers: { Authorization: `Basic ${settings().apiKey ?? ''}` } })

/** Loads all offers. If any further page fails, only the first page counts. */
export async function fetchOfferList(endpoint = `${settings().endpoint ?? ''}/offer`) {
  // The query is part of the client's address, so it goes with each page, and `readPage` only adds
  // the number.
  const list = clientAt(withQuery(endpoint, { segments: 'AppOvra', size: 200 }))
  const readPage = async (page?: number) => (await list.get<OfferPage | ''>('', { page })).data

  // Stands outside the `try`: without a valid first page there is nothing to fall back on, and the
  // call fails.
  const first = await readPage()
  if (!first || !Array.isArray(first.content)) throw new Error('Retorno da API de offers inválido')
  // Pages count from 0. A total of 3 asks for pages 1 and 2, and no total asks for none.
  const count = readNumber(first.totalPages) ?? 1
  const further = Array.from({ length: Math.max(0, count - 1) }, (_, index) => index + 1)
  try {
    const pages = await Promise.all(further.map(readPage))
    return [first, ...pages].flatMap((page) => (page ? readRecords(page.content, readOffer) : []))
  } catch (failure) {
    logFailure('Não foi possível obter todas as ofertas', failure)
    return readRecords(first.content, readOffer)
  }
}

export const postActivation = (endpoint: string, body: Activation) => clientAt(endpoint).post('', body)
