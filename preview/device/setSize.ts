/** Lets the app measure the phone, however wide the browser's window is. */
export function setSize() {
  const measure = () => {
    const { width, height } = document.body.getBoundingClientRect()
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
