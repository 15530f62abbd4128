/** The partner's ids go back to it as they came: numbers or texts. */
export const readId = (value: unknown) =>
  typeof value === 'string' || typeof value === 'number' ? value : undefined
