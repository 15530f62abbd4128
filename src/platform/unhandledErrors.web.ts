/** An error doesn't end a page. */
export function onUnhandledError(tell: (error: unknown, isFatal: boolean) => Promise<void>) {
  window.addEventListener('error', ({ error }) => void tell(error, false))
}
