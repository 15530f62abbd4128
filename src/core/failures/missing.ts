/** What stands in the place of an answer that couldn't be had: a value of another kind, without the answer's fields. */
export type Missing<Answer, Stand = never[]> = Stand & { [Field in keyof Answer]?: undefined }

/** The failure itself, for callers that find the answer's fields missing. */
export const asError = (failure: unknown) =>
  failure instanceof Error ? failure : new Error('falha desconhecida', { cause: failure })
