import { HttpError } from '../../platform/http'
import { withoutIds } from './withoutIds'

/** What failed, without anything personal: no headers, bodies, queries or tokens. */
export function describeFailure(failure: unknown) {
  if (failure instanceof HttpError) {
    const { method, path } = failure.request
    return `${method} ${withoutIds(path)} ${failure.response?.status ?? failure.message}`
  }
  if (failure instanceof SyntaxError) return failure.name
  return failure instanceof Error ? withoutLinks(failure.message) : 'falha desconhecida'
}

/** The system's own errors name the link that they couldn't open. */
const withoutLinks = (text: string) => text.replace(/[\w.+-]+:\/\/[^\s"']+/g, withoutIds)

/** The one way in which a handled failure reaches the log. */
export function logFailure(label: string, failure: unknown) {
  console.warn(label, describeFailure(failure))
}
