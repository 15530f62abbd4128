/**
 * Replaces window.visualViewport with a proxy that asks the given function for the size at each
 * read of width or height, so a resized phone is noticed without any event. Scale is fixed at 1,
 * and all other properties come from the real object.
 */
type Size = { width: number; height: number }

/** Makes the app measure the simulated phone instead of the browser's window. */
export function setSize(phone: () => Size = () => document.body.getBoundingClientRect()) {
  const measure = () => {
    const { width, height } = phone()
    return { width, height, scale: 1 }
  }
  const viewport = new Proxy(window.visualViewport ?? window, {
    get: (real, name) => {
      if (name === 'width' || name === 'height' || name === 'scale') return measure()[name]
      const value: unknown = Reflect.get(real, name)
      // Native methods such as addEventListener throw when `this` is the proxy, so they are bound
      // to the real object.
      return typeof value === 'function' ? (value.bind(real) as unknown) : value
    },
  })
  Object.defineProperty(window, 'visualViewport', { value: viewport })
}
