/** What the page keeps of a failure. */
export function formatError(failure: unknown) {
  const { stack, message } = (failure ?? {}) as Partial<Error>
  return stack || message
}
