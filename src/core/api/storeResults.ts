import type { HttpResponse } from '../../platform/http'

export type StoreError = { status?: number; isEmpty?: boolean; title?: string; message?: string }
/** An answer about stores, or the error that a screen shows instead. */
type StoreResult<Answer> = (Answer & { success: true }) | { success: false; error?: StoreError }
type Reply = Partial<HttpResponse>

/** Nobody sells near the place. */
export const noStore: StoreError = {
  status: 404,
  isEmpty: true,
  title: 'ops! nenhuma loja encontrada',
  message:
    'desculpe, os serviços de pegue ou receba hoje ainda não estão disponíveis para este endereço. Que tal tentar outro cep?',
}
/** The store has nothing on its shelves. */
export const noProduct: StoreError = {
  isEmpty: true,
  title: 'ops! nenhum produto encontrado',
  message:
    'desculpe, não encontramos nenhum produto dísponível dentro da loja selecionada. Que tal tentar outra loja?',
}

export const storesResult = <Answer>(answer: Answer): StoreResult<Answer> => ({ ...answer, success: true })
const failed = (error?: StoreError) => ({ success: false as const, error })

export const storesFailure = ({ status }: Reply, otherwise?: StoreError) =>
  failed(status === 404 ? noStore : otherwise)

/** A single store's result; the status 202 says that its answer is not ready yet. */
export function storeResult<Answer extends { products?: unknown }>({ status, data }: HttpResponse<Answer>) {
  if (status === 202) return failed({ isEmpty: false })
  return data.products ? storesResult(data) : failed(noProduct)
}

export const storeFailure = ({ status }: Reply, otherwise?: StoreError) =>
  failed(status === 500 ? { status, isEmpty: false } : otherwise)
