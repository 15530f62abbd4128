const name = /(?:[^<>()[\]\\.,;:\s@"]+(?:\.[^<>()[\]\\.,;:\s@"]+)*|".+")/.source
const host = /(?:\[\d{1,3}(?:\.\d{1,3}){3}\]|(?:[a-z\d-]+\.)+[a-z]{2,})/.source
const pattern = new RegExp(`^${name}@${host}$`, 'i')

/** Whether a text is an e-mail address, as the page's forms take it. */
export const validEmail = (text: string) => pattern.test(text)
