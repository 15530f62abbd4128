import { HttpError } from '../../platform/http'
import { groceryConfig } from './groceryConfig'

type ErrorRecord = { message?: string }
type Body = ErrorRecord & { errors?: ErrorRecord[] | ErrorRecord }
type ErrorTexts = { title: string; text?: string; okButtonText: string }

/** What the customer reads about a failed request; nothing where the failure has no message. */
export function errorTexts(failure: unknown): ErrorTexts | undefined {
  if (failure instanceof HttpError)
    return { ...(failure.response ? fromBody(failure.response.data) : unreached), okButtonText }
  if (!(failure instanceof Error && failure.message)) return undefined
  // The message of a programming error, such as a `TypeError`, is for developers.
  return { ...(failure.name === 'Error' ? { title: failure.message } : fromBody(undefined)), okButtonText }
}

/** The partner writes its errors in three forms. */
function fromBody(data: unknown) {
  const { errors, message } = (data && typeof data === 'object' ? data : {}) as Body
  const title = Array.isArray(errors)
    ? errors.map((error) => (error?.message ? `${error.message}\n` : '')).join('')
    : errors?.message
  if (title) return { title }
  // Its line breaks come as "/n".
  const text = typeof message === 'string' && message.replaceAll('/n', '').replace(/ +/g, ' ').trim()
  return { title: 'Ocorreu um erro', text: text || serverError() }
}

const unreached = {
  title: 'Falha na conexão',
  text: 'Verifique sua conexão com a internet e tente novamente.',
}
const okButtonText = 'Ok, entendi'
const serverError = () =>
  `Ocorreu um erro em nossos servidores. Por favor entre em contato com ${groceryConfig().contact}`
