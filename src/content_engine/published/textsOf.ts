/** The texts of a component by these names. Editors' tools may write a text as a number; anything else is left out. */
export function textsOf<Name extends string>(component: { [field: string]: unknown }, ...names: Name[]) {
  const texts = names.flatMap((name) => {
    const value = component[name]
    return typeof value === 'string' || typeof value === 'number' ? [[name, String(value)]] : []
  })
  return Object.fromEntries(texts) as Partial<Record<Name, string>>
}
