import type { PersonKey } from '../../backends/people'

export type Opening = { customer?: PersonKey; props?: object; shows: string }

/** Each screen that exists: how it is opened, and a text that shows only when its back ends answered. */
export const screens: Record<string, Opening> = {
  Inbox: { customer: 'ana', shows: 'Seu pedido saiu para entrega 🚚' },
  Hotsite: {
    props: { slugURL: '/busca?s_term=tv&sourcetype=search', searchString: 'tv' },
    shows: 'Smart TV Visara Crystal 32" LED HD com Wi-Fi',
  },
}
