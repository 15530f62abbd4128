const alignments = new Map<unknown, 'left' | 'right'>([
  ['Esquerda', 'left'],
  ['Direita', 'right'],
])

/** The alignment that editors chose for a text, by its Portuguese name. */
export const getTextAlign = (name?: unknown) => alignments.get(name) ?? 'center'
