/** Scrolls a web document. The app's own screens have none, so nothing happens there. */
export const scrollTo = (position: number) =>
  (globalThis as { scrollTo?: typeof window.scrollTo }).scrollTo?.({ top: position, behavior: 'smooth' })
