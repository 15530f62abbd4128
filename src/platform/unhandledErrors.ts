type Handler = (error: unknown, isFatal?: boolean) => void
declare const ErrorUtils:
  { getGlobalHandler: () => Handler; setGlobalHandler: (handler: Handler) => void } | undefined

/**
 * Tells of errors that nothing caught; the framework's own handling follows. That ends the app when the error
 * is fatal: what `tell` has to write down then gets a second for it.
 */
export function onUnhandledError(tell: (error: unknown, isFatal: boolean) => Promise<void>) {
  if (typeof ErrorUtils === 'undefined') return
  const next = ErrorUtils.getGlobalHandler()
  ErrorUtils.setGlobalHandler((error, isFatal = false) => {
    const told = tell(error, isFatal).catch(() => undefined)
    if (!isFatal) return next(error, isFatal)
    const late = new Promise<void>((resolve) => setTimeout(resolve, 1000))
    void Promise.race([told, late]).then(() => next(error, isFatal))
  })
}
