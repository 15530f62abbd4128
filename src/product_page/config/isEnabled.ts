const off: readonly unknown[] = [undefined, false, 0, 'false', '0']

/** Whether a switch of the configuration is on. */
export const isEnabled = (value?: unknown) => !off.includes(value)
