type Place = {
  readonly address?: string | null
  readonly complement?: string | null
  readonly neighborhood?: string | null
  readonly city?: string | null
  readonly state?: string | null
}

/** A place on one line: "Rua Augusta, Consolação. São Paulo - SP. CEP 01304001". What is unknown stays out. */
export function placeText({ address, complement, neighborhood, city, state }: Place, cep: string) {
  const known = (parts: readonly (string | null | undefined)[], between: string) =>
    parts.filter(Boolean).join(between)
  return known(
    [known([address, complement, neighborhood], ', '), known([city, state], ' - '), `CEP ${cep}`],
    '. ',
  )
}
