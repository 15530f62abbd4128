/** Notes a way out of the screen for crash reports. */
export function leaveBreadcrumb(message: string, details: Record<string, unknown>) {
  globalThis.bugsnag?.leaveBreadcrumb(message, { type: 'navigation', ...details })
}
