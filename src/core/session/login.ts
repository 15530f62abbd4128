/** Who is logged in, as far as it is known. */
export type Login = {
  /** True until the shell has told who is logged in, or has renewed the token. */
  waiting: boolean
  customerId?: string
  token?: string
  /** Undefined while waiting. */
  logged?: boolean
  credentials: { customerId?: string; token?: string }
}

export function loginOf(waiting: boolean, session: { customerId: string; token: string }): Login {
  const customerId = session.customerId || undefined
  const token = session.token || undefined
  const logged = waiting ? undefined : Boolean(customerId && token)
  return { waiting, customerId, token, logged, credentials: { customerId, token } }
}
