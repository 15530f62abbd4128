import { fieldsOf, readText } from '../../core/answers'
import type {
  BffActionRequest,
  BffScreenResponse,
  BffSessionCreateRequest,
  BffSessionMeta,
} from '../bff/protocol'
import type { BasketState } from '../store/basketStore'
import { basketClient } from './basketClient'
import { runningConfig, sessionMetaOf } from './queryCache'

/** A request as it is built before it is sent. */
export type SessionRequest<Body = unknown> = { method: 'POST'; url: string; headers: Headers; data: Body }
type Headers = Record<string, string>
type Action = { type: string; payload?: object }

const post = <Body>(url: string, token: string | undefined, data: Body, headers: Headers = {}) =>
  ({
    method: 'POST',
    url,
    headers: { 'access-token': token ?? '', 'Content-Type': 'application/json', ...headers },
    data,
  }) satisfies SessionRequest<Body>

/** Sends a request to the session, and returns the screen that it answers with. */
export async function sendToSession({ url, headers, data }: SessionRequest) {
  const answer = await basketClient(url, headers).post('', data)
  const shown = readScreen(answer.data)
  // Parsing removes nulls, but the session needs its record back unchanged: that is read from the raw text.
  return shown.meta ? { ...shown, meta: (JSON.parse(answer.text) as BffScreenResponse).meta } : shown
}
const readScreen = fieldsOf<BffScreenResponse>({
  screen: readText,
  components: (value) => (Array.isArray(value) ? value : undefined),
})

export const createAppSessionRequest = (base: string, token: string, opening: BffSessionCreateRequest) =>
  post(`${base}/session/create`, token, opening)

export const createRestoreSessionRequest = (base: string, meta: BffSessionMeta) =>
  post(`${base}/session/restore`, meta.customerToken, meta, { 'Cache-Control': 'no-cache' })

/** An action of a screen whose session data is in the basket's store. */
export const createSessionActionRequest = (
  { config, customer, paymentDomain }: BasketState,
  { actionType, payload = {} }: { actionType: string; payload?: object },
) =>
  post<BffActionRequest>(`${config.api?.paymentBFF ?? ''}/session/action`, customer.token, {
    type: actionType,
    meta: paymentDomain.data?.meta ?? null,
    payload,
  })

/** An action of a server-driven screen, with the session's latest record for it. */
export async function createSessionActionRequestFromMeta({
  screen,
  action,
}: {
  screen: string
  action: Action
}) {
  const meta = sessionMetaOf(screen)
  if (!meta) throw new Error(`Sessão sem a tela ${screen}`)
  const { type, payload = {} } = action
  const url = `${runningConfig().api?.paymentBFF ?? ''}/session/action`
  return sendToSession(post<BffActionRequest>(url, meta.customerToken, { type, meta, payload }))
}
