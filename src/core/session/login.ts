/** Who is logged in, as far as it is known. */
export type Login = {
  /** Until the shell has told of the session, or renewed its token. */
  waiting: boolean
  customerId?: string
  token?: string
  /** None while waiting. */
  logged?: boolean
  credentials: { customerId?: string; token?: string }
}

export function loginOf(waiting: boolean, session: { customerId: string; token: string }): Login {
  const customerId = session.customerId || undefined
  const token = session.token || undefined
  const logged = waiting ? undefined : Boolean(customerId && token)
  return { waiting, customerId, token, logged, credentials: { customerId, token } }
}
