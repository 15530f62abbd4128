export type PrimeAnswer = { status?: number; data?: { httpStatusCode?: number } } | null | undefined

const refusals = new Map([
  [422, 'prime ainda não disponível para este endereço. :-('],
  [500, 'ops! digite seu cep corretamente.'],
])

/** What the postal-code block says, before and after an answer. Without a title it shows its field alone. */
export function postalCodeResult(title: unknown, answer: PrimeAnswer) {
  if (!title) return {}
  const texts = { backButtonTitle: 'testar outro cep', info: answer ?? undefined }
  if (answer?.status === 204) {
    return {
      ...texts,
      message: 'ótima notícia! o prime está disponível para o seu endereço.',
      doneButtonTitle: 'quero ser prime!',
    }
  }
  const message = refusals.get(Number(answer?.data?.httpStatusCode)) ?? title
  return { ...texts, message, doneButtonTitle: 'voltar' }
}
