/** Links come from published content: those that could run code or read files are refused. */
export function checkLink(link: string) {
  if (/^\s*(javascript|data|file|vbscript):/i.test(link)) throw new Error('Link recusado')
}

export const isWebAddress = (address: string) => /^https?:\/\//i.test(address)
