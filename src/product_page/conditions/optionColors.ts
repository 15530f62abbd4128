/**
 * Gives the colours for a product's options; conditions are looked up by their displayed name, not
 * their code.
 */
const conditionColors = new Map([
  ['Novo', '#D81B60'],
  ['Reembalado', '#7C4DFF'],
  ['Usado', '#8E24AA'],
])
export const getConditionColor = (label?: string) => conditionColors.get(label ?? '') ?? ''

/** The border colour of a variation's option. */
export function getOptionColor({ selected, unavailable }: { selected?: boolean; unavailable?: boolean }) {
  // Being unavailable shows only on a selected option.
  if (!selected) return '#ccc'
  return unavailable ? '#f00' : '#666'
}
