import { startPhone, type PhoneOptions } from './phone'

type Opening = Pick<PhoneOptions, 'customer'> & {
  deepLink?: object
  /** What is stored on the device, by keys without "KelmStore:". */
  kept?: Record<string, unknown>
}

export const paulista = {
  type: 'SEARCH_CEP',
  text: 'Avenida Paulista',
  latitude: -23.56,
  longitude: -46.65,
  cep: '01310100',
}
/** A visitor who has chosen a place before. */
export const visitorAtPaulista = { SELECTED_SOURCE_LOCATION_NOT_LOGGED: paulista }

/** The store catalogue on a phone, with functions to read what it sent to shell, device and back ends. */
export function openCatalogue({ customer, deepLink, kept = {} }: Opening = {}) {
  const phone = startPhone({ brand: 'ovra', customer })
  const { shell } = phone
  for (const [name, value] of Object.entries(kept)) shell.storage[`KelmStore:${name}`] = JSON.stringify(value)
  const told = (name: string) => shell.calls.flatMap(({ args }) => (args[0] === name ? [args[1]] : []))
  return {
    ...phone,
    open: () => shell.open('KELMStore', { deepLink: { queryParams: {}, ...deepLink } }),
    /** The title in the shell's bar. */
    title: () => (told('NavigationEvent').at(-1) as { title: string } | undefined)?.title,
    told,
    kept: (name: string) => JSON.parse(shell.storage[`KelmStore:${name}`] ?? 'null') as unknown,
    /** The queries of all requests for lists of stores, newest last. */
    storesAsked: async () =>
      (await phone.requests()).flatMap(({ path, query }) => (path === '/places/store' ? [query] : [])),
  }
}
