export const storage = {
  read: async (key: string): Promise<string | null> => window.shell.storage[key] ?? null,
  write: async (key: string, text: string): Promise<void> => {
    window.shell.storage[key] = text
  },
  remove: async (key: string): Promise<void> => {
    delete window.shell.storage[key]
  },
  keys: async (): Promise<string[]> => Object.keys(window.shell.storage),
  readAll: async (keys: string[]): Promise<Record<string, string | null>> =>
    Object.fromEntries(keys.map((key) => [key, window.shell.storage[key] ?? null])),
  writeAll: async (texts: Record<string, string>): Promise<void> => {
    Object.assign(window.shell.storage, texts)
  },
  removeAll: async (keys: string[]): Promise<void> => {
    for (const key of keys) delete window.shell.storage[key]
  },
}
