import { isRepeated, type Refusal } from '../../requests/refusal'
import { somethingWrong } from '../../opinions/failureTexts'

type Written = { readonly ReviewText: string; readonly formHandledOnce: boolean }

/** The hint below the review's text. */
export function lengthHint({ ReviewText, formHandledOnce }: Written, minLength: number) {
  if (!ReviewText && formHandledOnce) return 'É preciso inserir um texto de análise'
  return ReviewText && ReviewText.length < minLength
    ? 'o texto de análise é muito curto.'
    : `mínimo de ${minLength} caracteres`
}

/** Why a review was rejected, if it was. */
export function failureText(refusedFields: object, refusal?: Refusal) {
  if (Object.keys(refusedFields).length) return 'Ops, tem alguns problemas no formulário.'
  if (!refusal) return undefined
  if (isRepeated(refusal)) return 'Você já avaliou este produto.'
  return refusal.status === 403 ? 'Você precisa se logar para avaliar um produto.' : somethingWrong
}
