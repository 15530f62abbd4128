import { onCustomerChange } from '../../core/session'

let session: AbortController | undefined

/** Ends when another customer, or nobody, takes over: what was begun before is none of their business. */
export function customerSignal() {
  if (!session)
    onCustomerChange(() => {
      session?.abort()
      session = new AbortController()
    })
  return (session ??= new AbortController()).signal
}
