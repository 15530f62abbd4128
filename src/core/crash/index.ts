export { bugsnagClearUser, bugsnagSetUser } from './bindUser'
export { createBugsnag, type CrashSettings } from './createBugsnag'
