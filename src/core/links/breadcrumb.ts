/**
 * Notes a step for crash reports: a way out of the screen, unless its `type` says otherwise.
 * Addresses are noted without their query, which tells who searched what.
 */
export function leaveBreadcrumb(message: string, details: Record<string, unknown>) {
  const texts = Object.entries(details).map(([name, value]) => [
    name,
    typeof value === 'string' ? value.replace(/\?.*/s, '') : value,
  ])
  globalThis.bugsnag?.leaveBreadcrumb(message, { type: 'navigation', ...Object.fromEntries(texts) })
}
