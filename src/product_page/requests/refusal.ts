type Answer = { readonly Errors?: readonly { readonly Message?: string }[] | null }

/** An answer in which the service lists no errors; it fails with the first of them otherwise. */
export function accepted<Body extends object>(body: Body) {
  const [error] = (body as Answer).Errors ?? []
  if (error) throw new Error(error.Message)
  return body
}

/** Why something was not taken, as far as forms tell it apart. */
export type Refusal = { readonly message: string; readonly status?: number }

export function refusalOf(failure: unknown): Refusal {
  const { message = '', status } = (failure ?? {}) as Partial<Refusal>
  return { message, status }
}

/** Whether the customer had said it before. */
export const isRepeated = ({ message }: Refusal) => message.toLowerCase() === 'duplicate submission'

/** What the page keeps of a failure. */
export function formatError(failure: unknown) {
  const { stack, message } = (failure ?? {}) as Partial<Error>
  return stack || message
}
