/*
 * Accepts a report from a logged-in customer, stores its reason in the world and replies with a
 * protocol number. The login is checked before the reason, so a request that lacks both gets 401
 * rather than 422.
 */
import { findPerson } from './people'
import { backEnd } from './world'

type Report = { customerId?: string; reportTypeId?: string | number; text?: string }

/** Takes customers' reports of ads that break the rules. */
export const reports = backEnd().post('/report', async (context) => {
  const { customerId, reportTypeId } = await context.req.json<Report>()
  const person = findPerson(customerId, context.req.header('access-token'))
  if (!person) return context.json({ message: 'Cliente não autenticado' }, 401)
  if (!reportTypeId) return context.json({ message: 'Escolha um motivo' }, 422)
  const all = context.var.world.keep('reports', (): Report[] => [])
  // push returns the new length, which serves as the running number: the first report gets
  // D000001.
  return context.json({ protocol: `D${String(all.push({ reportTypeId })).padStart(6, '0')}` }, 201)
})
