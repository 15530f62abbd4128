export { bugsnagClearUser, bugsnagSetUser } from './bindUser'
export { logException, trace, turnOnCatchUnhandledExceptions } from './crashLog'
export { createBugsnag } from './createBugsnag'
