import { HttpError, type HttpResponse } from '../../platform/http'

/** The list that was asked for; whatever else came is a failure, and never counts as an empty one. */
export function listOf<Item>(answer: HttpResponse<Item[]>, path: string) {
  if (Array.isArray(answer.data)) return answer.data.filter((item) => item !== null)
  throw new HttpError('Resposta ilegível', { method: 'GET', path }, answer)
}
