let isOn: boolean | undefined

/** Whether listings mark books with a hard cover. The answer holds until the app starts anew. */
export const showsHardCovers = () =>
  (isOn ??= globalThis.configManager.getConfigByPath('hardCoverTag').enabled === true)
