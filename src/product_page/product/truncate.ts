/** The text's start, two characters shorter than the length. */
export const truncate = (text: string, length: number) => text.slice(0, length - 2)
