import { backEnd } from './world'

/** What customers looked at. */
export const history = backEnd().post('/viewed-stores', async (context) => {
  const store: unknown = await context.req.json()
  context.var.world.keep<unknown[]>('viewed-stores', () => []).unshift(store)
  return context.json({ saved: true }, 201)
})
