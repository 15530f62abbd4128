/** Notes a step for crash reports: a way out of the screen, unless its `type` says otherwise. */
export function leaveBreadcrumb(message: string, details: Record<string, unknown>) {
  globalThis.bugsnag?.leaveBreadcrumb(message, { type: 'navigation', ...details })
}
