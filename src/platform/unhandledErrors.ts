type Handler = (error: unknown, isFatal?: boolean) => void
declare const ErrorUtils:
  { getGlobalHandler: () => Handler; setGlobalHandler: (handler: Handler) => void } | undefined

/**
 * Calls `tell` with errors that nothing caught, before the framework handles them. A fatal one ends the app: `tell` gets
 * a second to store it.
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
