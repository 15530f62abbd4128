import { HttpError } from '../../platform/http'

/** What failed, without anything personal: no headers, bodies, queries or tokens. */
export function describeFailure(failure: unknown) {
  if (failure instanceof HttpError) {
    const { method, path } = failure.request
    return `${method} ${withoutKeys(path)} ${failure.response?.status ?? failure.message}`
  }
  if (failure instanceof SyntaxError) return failure.name
  return failure instanceof Error ? failure.message : 'falha desconhecida'
}

/** Whoever knows the id of a visitor's list can open it. */
const withoutKeys = (path: string) => path.replace(/(\/temporary-list\/)[^/]+/, '$1…')

/** The one way in which a handled failure reaches the log. */
export function logFailure(label: string, failure: unknown) {
  console.warn(label, describeFailure(failure))
}
