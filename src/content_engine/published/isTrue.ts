const negative: unknown[] = ['false', '0', 'nao', 'não', 0, false, undefined]

/** Whether editors switched something on; anything that is no clear "no" counts as a yes. */
export const isTrue = (value: unknown) => !negative.includes(value)
