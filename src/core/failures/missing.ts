/**
 * The type of what replaces an answer that failed: another kind of value, in which the answer's fields are undefined.
 */
export type Missing<Answer, Stand = never[]> = Stand & { [Field in keyof Answer]?: undefined }

/** The failure as an error, for callers that recognise it by the answer's missing fields. */
export const asError = (failure: unknown) =>
  failure instanceof Error ? failure : new Error('falha desconhecida', { cause: failure })
