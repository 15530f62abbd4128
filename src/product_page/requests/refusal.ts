type Answer = { readonly Errors?: readonly { readonly Message?: string }[] | null }

/** Returns an answer that lists no errors, and throws the first error of one that does. */
export function accepted<Body extends object>(body: Body) {
  const [error] = (body as Answer).Errors ?? []
  if (error) throw new Error(error.Message)
  return body
}

/** Why a back end rejected something, as far as forms need to know. */
export type Refusal = { readonly message: string; readonly status?: number }

export function refusalOf(failure: unknown): Refusal {
  const { message = '', status } = (failure ?? {}) as Partial<Refusal>
  return { message, status }
}

/** Whether the customer has sent the same before. */
export const isRepeated = ({ message }: Refusal) => message.toLowerCase() === 'duplicate submission'

/** What the page stores about a failure. */
export function formatError(failure: unknown) {
  const { stack, message } = (failure ?? {}) as Partial<Error>
  return stack || message
}
