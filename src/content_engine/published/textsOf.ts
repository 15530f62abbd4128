type Fields = { [field: string]: unknown }

/**
 * The text fields of a component: all of them, or those with these names.
 * Editors' tools may write a text as a number; anything else is left out.
 */
export function textsOf<Name extends string = string>(
  component: Fields | null | undefined,
  ...names: Name[]
) {
  const texts = Object.entries(component ?? {}).flatMap(([name, value]) => {
    const isWanted = !names.length || names.some((wanted) => wanted === name)
    return isWanted && (typeof value === 'string' || typeof value === 'number') ? [[name, String(value)]] : []
  })
  return Object.fromEntries(texts) as Partial<Record<Name, string>>
}
