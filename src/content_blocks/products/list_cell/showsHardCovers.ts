let isOn: boolean | undefined

/** Whether listings mark books with a hard cover. The answer is cached until the app restarts. */
export const showsHardCovers = () =>
  (isOn ??= globalThis.configManager.getConfigByPath('hardCoverTag').enabled === true)
