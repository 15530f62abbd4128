/** One to choose. */
export type Answer = { id: string; text: string; onPress: () => void }
