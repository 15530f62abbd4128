import type { Credentials } from '../shell'

/** Who is logged in, as far as it is known. */
export type Login = {
  /** Until an answer about the session is there. */
  waiting: boolean
  customerId?: string
  token?: string
  /** None while waiting. */
  logged?: boolean
  credentials: { customerId?: string; token?: string }
}

export function loginOf(waiting: boolean, given?: Credentials | null): Login {
  const customerId = given?.customerId || undefined
  const token = given?.token || undefined
  const logged = waiting ? undefined : Boolean(customerId && token)
  return { waiting, customerId, token, logged, credentials: { customerId, token } }
}
