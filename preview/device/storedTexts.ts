/** The simulated device's storage: the browser's local storage, separate for each world. */
export function storedTexts(world: string): Record<string, string> {
  // In the world "gallery", the name "cart" is kept under the key "device:gallery:cart".
  const prefix = `device:${world}:`
  const names = () => Object.keys(localStorage).filter((name) => name.startsWith(prefix))
  return new Proxy<Record<string, string>>(
    {},
    {
      // getItem answers null for a missing key, where a plain object would give undefined.
      get: (_texts, name) => localStorage.getItem(prefix + String(name)) ?? undefined,
      set: (_texts, name, text: string) => {
        localStorage.setItem(prefix + String(name), text)
        return true
      },
      deleteProperty: (_texts, name) => {
        localStorage.removeItem(prefix + String(name))
        return true
      },
      has: (_texts, name) => names().includes(prefix + String(name)),
      ownKeys: () => names().map((name) => name.slice(prefix.length)),
      // Object.keys and spreading take only names whose descriptor is enumerable. It must be
      // configurable as well, because the target stays empty and a proxy may not report a fixed
      // property that its target lacks.
      getOwnPropertyDescriptor: (_texts, name) => ({
        value: localStorage.getItem(prefix + String(name)) ?? undefined,
        configurable: true,
        enumerable: true,
        writable: true,
      }),
    },
  )
}
