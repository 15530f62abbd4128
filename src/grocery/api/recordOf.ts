import { HttpError, type HttpResponse } from '../../platform/http'

/** The record that was asked for, or none; one without a single field is a failure, and takes the place of nothing. */
export function recordOf<Item extends object>(answer: HttpResponse<Item | ''>, path: string) {
  if (!answer.data) return null
  if (Object.keys(answer.data).length) return answer.data
  throw new HttpError('Resposta ilegível', { method: 'GET', path }, answer)
}
