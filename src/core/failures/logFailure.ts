import { HttpError } from '../../platform/http'

/** What failed, without anything personal: no headers, bodies, queries or tokens. */
export function describeFailure(failure: unknown) {
  if (failure instanceof HttpError) {
    const { method, path } = failure.request
    return `${method} ${path} ${failure.response?.status ?? failure.message}`
  }
  if (failure instanceof SyntaxError) return failure.name
  return failure instanceof Error ? failure.message : 'falha desconhecida'
}

/** The one way in which a handled failure reaches the log. */
export function logFailure(label: string, failure: unknown) {
  console.warn(label, describeFailure(failure))
}
