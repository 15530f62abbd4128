/** Delays an action, so that the press is visible before a dialog covers it. Further presses are ignored meanwhile. */
export const afterPress = (action: () => void) => () =>
  new Promise<void>((resolve) =>
    setTimeout(() => {
      resolve()
      action()
    }, 100),
  )
