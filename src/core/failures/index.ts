export { describeFailure, logFailure } from './logFailure'
export { orElse } from './orElse'
