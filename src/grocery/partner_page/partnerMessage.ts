/** What a page of the partner's tells the app. */
export type PartnerMessage = { type?: string; data?: string; params?: unknown; event?: unknown }

/** Reads what a page has posted; nothing of what isn't a message. */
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

/** Runs in each page: its site moves on without a load, which the app can't hear of otherwise. */
export const addressWatch = `(function () {
  var seen = location.href
  setInterval(function () {
    if (location.href === seen) return
    seen = location.href
    ReactNativeWebView.postMessage(JSON.stringify({ type: 'changeUrl', data: seen }))
  }, 2000)
})();`

/** The app has its own ways where the site's footer has links. */
export const withoutFooter = `(function () {
  var rule = document.createElement('style')
  rule.textContent = '#footer { display: none !important }'
  document.head.appendChild(rule)
})();`
