/** Marks Ana's profiles as chosen. Otherwise the choice of profiles would cover the whole gallery. */
export const chooseProfiles = () =>
  Object.assign(window.shell.storage, {
    '@EXPLORE_SAVED_CUSTOMER_CLUSTERS_IDS:7001': '["tecnologia","games"]',
    '@EXPLORE_ONBOARDING_VIEWED:7001': 'true',
  })
