/** The stages of a delivery: the step of its timeline (0 to 3), its kind in the list of orders, and its texts. */
export const stages = {
  ORDER_INCLUDED: { step: 0, kind: 'IN_PROGRESS', short: 'pedido recebido', says: 'Recebemos seu pedido' },
  WAITING_RELEASE: {
    step: 1,
    kind: 'WARNING',
    short: 'aguardando pagamento',
    says: 'Pague o boleto até *{soon}*',
  },
  PAYMENT_APPROVED: { step: 1, kind: 'IN_PROGRESS', short: 'pagamento aprovado', says: 'Pagamento aprovado' },
  CHECKING_STOCK: { step: 2, kind: 'IN_PROGRESS', short: 'em separação', says: 'Separando seu produto' },
  INVOICE_CREATED: { step: 2, kind: 'IN_PROGRESS', short: 'nota emitida', says: 'Nota fiscal emitida' },
  ITENS_SENT: { step: 2, kind: 'IN_PROGRESS', short: 'enviado', says: 'Enviado, chega até *{soon}*' },
  WAITING_DELIVERY: {
    step: 2,
    kind: 'IN_PROGRESS',
    short: 'em transporte',
    says: 'A caminho, chega até *{soon}*',
  },
  PICKUP_READY: { step: 2, kind: 'ATTENTION', short: 'pronto na loja', says: 'Retire na loja até *{soon}*' },
  IMPORTANT_INFO: {
    step: 2,
    kind: 'WARNING',
    short: 'confirme o endereço',
    says: 'O entregador não achou o endereço',
  },
  DELIVERED: { step: 3, kind: 'DONE', short: 'entregue', says: 'Entregue em *{done}*' },
  PICKED_UP: { step: 3, kind: 'DONE', short: 'retirado', says: 'Retirado na loja em *{done}*' },
  WARRANTY_ISSUED: { step: 3, kind: 'DONE', short: 'garantia emitida', says: 'Garantia estendida emitida' },
  EXCHANGE_INCLUDED: {
    step: 3,
    kind: 'IN_PROGRESS',
    short: 'troca pedida',
    says: 'Troca solicitada em *{done}*',
  },
  CANCELLED: { step: 3, kind: 'DONE', short: 'cancelado', says: 'Cancelado em *{done}*' },
} as const
export type StageName = keyof typeof stages

const home: StageName[] = ['ORDER_INCLUDED', 'PAYMENT_APPROVED', 'ITENS_SENT', 'DELIVERED']
const store: StageName[] = ['ORDER_INCLUDED', 'PAYMENT_APPROVED', 'PICKUP_READY', 'PICKED_UP']

export type Progress = {
  stage: StageName
  /** The stage that it had reached when it was cancelled. */
  cancelledAt?: StageName
  /** The customer returns it for a refund, not for another product. */
  isReturn?: boolean
}

/** The stage that a delivery has reached, or had reached when it was cancelled. */
export const reachedBy = ({ stage, cancelledAt = 'PAYMENT_APPROVED' }: Progress) =>
  stage === 'CANCELLED' ? cancelledAt : stage

const unpaid: StageName[] = ['ORDER_INCLUDED', 'WAITING_RELEASE', 'CANCELLED']
const unsent: StageName[] = [...unpaid, 'PAYMENT_APPROVED', 'CHECKING_STOCK', 'INVOICE_CREATED']
export const isPaid = (stage: StageName) => !unpaid.includes(stage)
export const isSent = (stage: StageName) => !unsent.includes(stage)

/** The steps of a delivery's timeline, with its current stage in place of the usual one; a cancelled one ends there. */
export function timelineOf(progress: Progress, isPickUp = false) {
  const reached = reachedBy(progress)
  const { step } = stages[reached]
  const way = (isPickUp ? store : home).map((usual, place) => (step === place ? reached : usual))
  const shown = progress.stage === 'CANCELLED' ? [...way.slice(0, step + 1), progress.stage] : way
  return shown.map((id) => ({ id, name: named(stages[id].short, progress.isReturn) }))
}

/** Says "return" in place of "exchange" where the customer gets a refund. */
export const named = (text: string, isReturn = false) =>
  isReturn ? text.replace('Troca', 'Devolução').replace('troca', 'devolução') : text
