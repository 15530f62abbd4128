/** How many stores or garages were found. */
export const countText = (count: number, place: 'loja' | 'oficina' = 'loja') =>
  count > 1 ? `${count} ${place}s encontradas:` : `${count} ${place} encontrada:`
