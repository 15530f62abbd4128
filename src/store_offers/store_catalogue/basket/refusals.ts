import type { Cart } from '../state/records'

/** The cart's answer when it refuses a change, with the limit that would be exceeded. */
export type Refusal = {
  status?: number
  data?: { additionalInfo?: { key?: string; value?: string | number }[] }
}

/** What a customer is told; a full basket also offers the way there. */
export type Notice = { message: string; isBasketFull?: boolean }

/** The limit that a refusal names; none where it gives no reason. */
export function limitNotice({ data }: Refusal, cart: Cart): Notice | undefined {
  const limits = Array.isArray(data?.additionalInfo) ? data.additionalInfo : []
  const most = (name: string) => limits.find(({ key }) => key === name)?.value
  const lines = most('maxLinesInCart')
  if (lines !== undefined && isOfSeveralStores(cart)) {
    const message = `Com estes últimos itens adicionados à cesta, você atingiu o limite de ${lines} produtos pra um pedido.`
    return { message, isBasketFull: true }
  }
  if (lines !== undefined)
    return { message: `A quantidade de itens distintos por compra está limitada a ${lines} unidades.` }
  const units = most('maxAllowedQuantity')
  return units === undefined ? undefined : unitsNotice(units)
}

export const unitsNotice = (most: string | number): Notice => ({
  message:
    Number(most) > 1
      ? `Você pode comprar até ${most} unidades deste produto por pedido.`
      : `Você pode comprar ${most} unidade deste produto por pedido.`,
})

const isOfSeveralStores = ({ lines = [] }: Cart) =>
  new Set(lines.flatMap(({ product }) => product?.sellerStoreId ?? [])).size > 1
