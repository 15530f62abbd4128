/** What a page of the partner's tells the app. */
export type PartnerMessage = { type?: string; data?: string; params?: unknown; event?: unknown }

/** Reads a message that a page has posted; nothing where it can't be read. */
export function readMessage(text: string): PartnerMessage | undefined {
  try {
    const message: unknown = JSON.parse(text)
    if (!message || typeof message !== 'object' || Array.isArray(message)) return undefined
    const { type, data, params, event } = message as Record<string, unknown>
    return {
      type: typeof type === 'string' ? type : undefined,
      data: typeof data === 'string' ? data : undefined,
      params,
      event,
    }
  } catch {
    return undefined
  }
}

/** Runs in each page and tells the app when its address changes: the site does that without loading a new page. */
export const addressWatch = `(function () {
  var seen = location.href
  setInterval(function () {
    if (location.href === seen) return
    seen = location.href
    ReactNativeWebView.postMessage(JSON.stringify({ type: 'changeUrl', data: seen }))
  }, 2000)
})();`

/** Hides the site's footer, since the app has a navigation of its own. */
export const withoutFooter = `(function () {
  var rule = document.createElement('style')
  rule.textContent = '#footer { display: none !important }'
  document.head.appendChild(rule)
})();`
