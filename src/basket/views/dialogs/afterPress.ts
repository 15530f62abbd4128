/** Lets the press be seen before its action covers the screen. Until then it counts once. */
export const afterPress = (action: () => void) => () =>
  new Promise<void>((resolve) =>
    setTimeout(() => {
      resolve()
      action()
    }, 100),
  )
