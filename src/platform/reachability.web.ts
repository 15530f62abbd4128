export const reachability = {
  current: async () => navigator.onLine,
  onChange: (handler: (online: boolean) => void) => {
    const listener = () => handler(navigator.onLine)
    window.addEventListener('online', listener)
    window.addEventListener('offline', listener)
    return () => {
      window.removeEventListener('online', listener)
      window.removeEventListener('offline', listener)
    }
  },
}
