import { backEnd } from './world'

/** The event collector takes every event; what came shows in the world's list of requests. */
export const events = backEnd().post('/:namespace/:name{.+}', (context) =>
  context.json({ received: true }, 201),
)
