export function showToast(message: string) {
  const toast = document.createElement('div')
  toast.role = 'status'
  toast.textContent = message
  toast.style.cssText =
    'position:absolute;bottom:64px;left:50%;transform:translateX(-50%);max-width:80%;padding:12px 20px;border-radius:24px;background:#323232;color:#fff;font:14px Roboto,sans-serif;z-index:10000'
  document.body.append(toast)
  setTimeout(() => toast.remove(), 2000)
}
export const showNotice = showToast
export const hostToasts = () => () => undefined
