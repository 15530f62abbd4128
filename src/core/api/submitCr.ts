import { HttpClient } from './http/HttpClient'

const required = ['mail', 'o', 'opt', 'send_email', 'event_name', 'event_id', 'm'] as const
export type OptIn = Readonly<Partial<Record<(typeof required)[number], string | number | boolean>>>

/** Signs an e-mail address up with the marketing service; rejects, with nothing sent, when parameters are missing. */
export async function submitCr(url: string, parameters: OptIn) {
  const isMissing = (name: keyof OptIn) =>
    name === 'send_email' ? parameters[name] === undefined : !parameters[name]
  const missing = required.filter(isMissing)
  if (missing.length) {
    const error = `Required parameters "${missing.join(', ')}"`
    throw Object.assign(new Error(error), { error })
  }
  const { data } = await new HttpClient(url).get('', parameters)
  const statusCode = Number(data)
  return { success: statusCode === 1 || statusCode === 4, statusCode }
}
