/** The preview plays an Android phone. */
export const systemFont = 'Roboto, sans-serif'
