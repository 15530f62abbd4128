export { bugsnagClearUser, bugsnagSetUser } from './bindUser'
export { createBugsnag } from './createBugsnag'
