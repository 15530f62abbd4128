/*
 * Asks the freight endpoint what it costs to deliver one new unit of a product to a CEP, and
 * reduces the answer to a single summary: a price with a time, or the text of a refusal. An answer
 * of 422 with a message becomes such a refusal; other failures are reported and give undefined.
 */
import { replyOf } from '../../core/failures'
import { formatMoney } from '../../core/formats'
import { maskCep } from '../../offers'
import { exploreClient } from '../api/exploreClient'
import { reportFailure } from '../api/reported'
import type { FreightSummary } from '../store/detailSlice'
import type { ExploreConfigs } from '../store/records'

type Option = { id: string; price: number; eta?: { businessDays?: number } }
type Refusal = { httpStatusCode?: number; errorCode?: string; message?: string }
type Wanted = { sku: string; storeId: string; cep: string }

/** Price and time of the conventional delivery, or why there is none; nothing when the request fails. */
export async function quoteFreight(
  configs: ExploreConfigs,
  { sku, storeId, cep }: Wanted,
  signal: AbortSignal,
): Promise<FreightSummary | undefined> {
  try {
    // An empty `storeId` is left out of the product, because spreading an empty string adds no
    // keys.
    const product = { quantity: 1, condition: 'NEW', sku, ...(storeId && { storeId }) }
    const client = exploreClient(configs, 'freight_endpoint', signal)
    const { data } = await client.get<{ options?: Option[] }>('', { cep, product })
    const usual = data.options?.find(({ id }) => id === 'CONVENTIONAL')
    const days = usual?.eta?.businessDays
    // A conventional option without a number of days, or with 0, counts as no quote, and nothing
    // is reported for it.
    if (!usual || !days) return undefined
    // A price of 0 reads "Grátis"; 1 day gives "1 dia útil" and 3 give "3 dias úteis".
    const value = usual.price ? `R$ ${formatMoney(usual.price)}` : 'Grátis'
    return { zipCode: cep, value, time: days === 1 ? '1 dia útil' : `${days} dias úteis` }
  } catch (failure) {
    const { httpStatusCode, errorCode, message } = (replyOf(failure).data ?? {}) as Refusal
    if (httpStatusCode === 422 && message) return { errorMessage: refusalText(errorCode, message, cep) }
    reportFailure('fetchProductFreight error', failure)
    return undefined
  }
}

function refusalText(errorCode: string | undefined, message: string, cep: string) {
  if (errorCode === 'OUT_OF_STOCK') return 'Produto indisponível no momento.'
  if (errorCode === 'CANT_DELIVER') return `Produto não pode ser entregue no CEP ${maskCep(cep)}.`
  return message
}
