/** Scrolls a web document; the app's own screens have none. */
export const scrollTo = (position: number) =>
  (globalThis as { scrollTo?: typeof window.scrollTo }).scrollTo?.({ top: position, behavior: 'smooth' })
