import type { Street } from '../../store/session/customer'

/** The customer's street and city on one line, or a prompt to look for a store. */
export function streetText({ address, city, state }: Street, cep?: string) {
  const place = [city, state].filter(Boolean).join(' - ')
  return (cep && [address, place].filter(Boolean).join(', ')) || 'encontre a loja mais próxima'
}
