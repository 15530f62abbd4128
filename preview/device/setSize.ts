type Size = { width: number; height: number }

/** Lets the app measure the phone, however wide the browser's window is. */
export function setSize(phone: () => Size = () => document.body.getBoundingClientRect()) {
  const measure = () => {
    const { width, height } = phone()
    return { width, height, scale: 1 }
  }
  const viewport = new Proxy(window.visualViewport ?? window, {
    get: (real, name) => {
      if (name === 'width' || name === 'height' || name === 'scale') return measure()[name]
      const value: unknown = Reflect.get(real, name)
      return typeof value === 'function' ? (value.bind(real) as unknown) : value
    },
  })
  Object.defineProperty(window, 'visualViewport', { value: viewport })
}
