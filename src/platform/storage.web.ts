export const storage = {
  read: async (key: string): Promise<string | null> => window.shell.storage[key] ?? null,
  write: async (key: string, text: string): Promise<void> => {
    window.shell.storage[key] = text
  },
  remove: async (key: string): Promise<void> => {
    delete window.shell.storage[key]
  },
}
