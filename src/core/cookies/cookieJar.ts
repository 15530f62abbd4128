import { storage } from '../../platform/storage'

const prefix = '@cookie:'
const keyOf = (name: string) => prefix + name

/** What a cookie may hold; the jar gives back its text. */
type CookieValue = string | number | boolean | object
const textOf = (value: CookieValue) => (typeof value === 'string' ? value : JSON.stringify(value))

/** The cookies that features share on the device. Each stays until it is overwritten or removed. */
export const cookieJar = {
  set(cookie: string | Readonly<Record<string, CookieValue>>, value: CookieValue = '') {
    const cookies = typeof cookie === 'string' ? { [cookie]: value } : cookie
    return storage.writeAll(
      Object.fromEntries(Object.entries(cookies).map(([name, one]) => [keyOf(name), textOf(one)])),
    )
  },

  get: async (name: string) => (await storage.read(keyOf(name))) ?? undefined,

  async getAll(): Promise<Record<string, string>> {
    const keys = await cookieKeys()
    const texts = keys.length ? await storage.readAll(keys) : {}
    return Object.fromEntries(
      keys.flatMap((key) => {
        const text = texts[key]
        return text == null ? [] : [[key.slice(prefix.length), text]]
      }),
    )
  },

  remove: (name: string) => storage.remove(keyOf(name)),

  async clearAll() {
    const keys = await cookieKeys()
    if (keys.length) await storage.removeAll(keys)
  },
}

const cookieKeys = async () => (await storage.keys()).filter((key) => key.startsWith(prefix))
