const alignments = new Map<unknown, 'left' | 'right'>([
  ['Esquerda', 'left'],
  ['Direita', 'right'],
])

/** How a text stands that editors placed by a name. */
export const getTextAlign = (name?: unknown) => alignments.get(name) ?? 'center'
