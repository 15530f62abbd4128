export function onUnhandledError(tell: (error: unknown) => void) {
  window.addEventListener('error', ({ error }) => tell(error))
}
