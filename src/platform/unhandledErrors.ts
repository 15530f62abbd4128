type Handler = (error: unknown, isFatal?: boolean) => void
declare const ErrorUtils:
  { getGlobalHandler: () => Handler; setGlobalHandler: (handler: Handler) => void } | undefined

/** Tells of errors that nothing caught; the framework's own handling follows. */
export function onUnhandledError(tell: (error: unknown) => void) {
  if (typeof ErrorUtils === 'undefined') return
  const next = ErrorUtils.getGlobalHandler()
  ErrorUtils.setGlobalHandler((error, isFatal) => {
    tell(error)
    next(error, isFatal)
  })
}
