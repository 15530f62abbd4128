import { backEnd } from './world'

/** The marketing service answers with a bare number: 1 for a new address, 4 for a known one, 2 for an invalid one. */
export const optIn = backEnd().get('/responsys/cr.php', ({ req, json, var: { world } }) => {
  const address = req.query('mail')?.toLowerCase() ?? ''
  const known = world.keep('signed up', () => new Set<string>())
  if (!address.includes('@')) return json(2)
  const answer = known.has(address) ? 4 : 1
  known.add(address)
  return json(answer)
})
