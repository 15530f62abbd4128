/** Lets the press be seen before its action covers the screen. */
export const afterPress = (action: () => void) => () => void setTimeout(action, 100)
