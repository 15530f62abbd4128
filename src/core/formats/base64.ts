/** Base64 of a text's characters as bytes; one beyond a byte becomes "?". */
export const encode = (text: string) => btoa(text.replace(/[\u0100-\uffff]/g, '?'))
export const decode = (base64: string) => atob(base64)
