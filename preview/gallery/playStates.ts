/** In a product's id or a search: the request never gets an answer. */
export const waiting = 'sem-resposta'
/** In a product's id or a search: the request fails. */
export const failing = 'com-falha'

/** Keeps specimens in states that would otherwise pass too quickly to be seen, such as loading. */
export function playStates() {
  const ask = globalThis.fetch
  globalThis.fetch = async (address, init) => {
    const asked = address instanceof Request ? address.url : String(address)
    if (asked.includes(waiting)) return new Promise(() => undefined)
    return asked.includes(failing) ? new Response('{}', { status: 500 }) : ask(address, init)
  }
}
