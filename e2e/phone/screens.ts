import type { PersonKey } from '../../backends/people'

/** Each screen that exists: who opens it, and a text that shows only when its back ends answered. */
export const screens: Record<string, { customer?: PersonKey; shows: string }> = {
  Home: { shows: 'Renove a sua casa' },
  Inbox: { customer: 'ana', shows: 'Seu pedido saiu para entrega 🚚' },
}
