/** Where a delivery can stand: its place among the four steps, how the list files it, and what the customer reads. */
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
  /** Where it stood when it was cancelled. */
  cancelledAt?: StageName
  /** It goes back for its money, and not for another product. */
  isReturn?: boolean
}

/** How far a delivery has come; a cancelled one, how far it had. */
export const reachedBy = ({ stage, cancelledAt = 'PAYMENT_APPROVED' }: Progress) =>
  stage === 'CANCELLED' ? cancelledAt : stage

const unpaid: StageName[] = ['ORDER_INCLUDED', 'WAITING_RELEASE', 'CANCELLED']
const unsent: StageName[] = [...unpaid, 'PAYMENT_APPROVED', 'CHECKING_STOCK', 'INVOICE_CREATED']
export const isPaid = (stage: StageName) => !unpaid.includes(stage)
export const isSent = (stage: StageName) => !unsent.includes(stage)

/** The four steps of a delivery, with the stage that it has reached in its place; a cancelled one goes no further. */
export function timelineOf(progress: Progress, isPickUp = false) {
  const reached = reachedBy(progress)
  const { step } = stages[reached]
  const way = (isPickUp ? store : home).map((usual, place) => (step === place ? reached : usual))
  const shown = progress.stage === 'CANCELLED' ? [...way.slice(0, step + 1), progress.stage] : way
  return shown.map((id) => ({ id, name: named(stages[id].short, progress.isReturn) }))
}

/** What was said of an exchange, for a product that goes back for its money. */
export const named = (text: string, isReturn = false) =>
  isReturn ? text.replace('Troca', 'Devolução').replace('troca', 'devolução') : text
