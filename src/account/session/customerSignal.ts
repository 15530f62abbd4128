import { onCustomerChange } from '../../core/session'

let session: AbortController | undefined

/** A signal that aborts when the customer changes or logs out, so that nothing started before affects the next one. */
export function customerSignal() {
  if (!session)
    onCustomerChange(() => {
      session?.abort()
      session = new AbortController()
    })
  return (session ??= new AbortController()).signal
}
