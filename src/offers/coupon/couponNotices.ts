import type { BrandKey } from '../../core/brand'

type Notice = { title: string; body: string }
type Notices = { ended: Notice; question: Notice }
/** Why a coupon wasn't applied: the cart refused it, or gave no answer. */
type Reason = 'ended' | 'unanswered'

const casual: Notices = {
  ended: { title: 'Poxa...', body: 'Esse cupom já foi encerrado ):' },
  question: {
    title: 'Opa...',
    body: 'Você já tá com o cupom {currentCoupon} ativado. Quer trocar pelo {newCoupon}?',
  },
}
const plain: Notices = {
  ended: { title: 'Poxa...', body: 'Esse cupom já foi encerrado.' },
  question: {
    title: 'Olha só...',
    body: 'Você já tá com o cupom {currentCoupon} ativado. Prefere trocar pelo {newCoupon}?',
  },
}

const unanswered: Notice = {
  title: 'Poxa...',
  body: 'Não deu para aplicar o cupom agora. Tente de novo daqui a pouco.',
}

/** How each brand says that a coupon has ended, and asks whether it may take the place of another. */
const notices: Record<BrandKey, Notices> = { ovra: casual, teka: plain, pilo: plain, vrun: casual }

export const failedNotice = (brand: BrandKey, reason: Reason) =>
  reason === 'ended' ? notices[brand].ended : unanswered

export function replaceQuestion(brand: BrandKey, currentCoupon: string, newCoupon: string): Notice {
  const { title, body } = notices[brand].question
  const codes = { currentCoupon, newCoupon: newCoupon.toUpperCase() }
  return {
    title,
    body: body.replace(/{(currentCoupon|newCoupon)}/g, (_, name: keyof typeof codes) => codes[name]),
  }
}
