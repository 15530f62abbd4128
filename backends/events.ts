import { backEnd } from './world'

/** The event collector accepts every event. The world's list of requests shows what it received. */
export const events = backEnd().post('/:namespace/:name{.+}', (context) =>
  context.json({ received: true }, 201),
)
