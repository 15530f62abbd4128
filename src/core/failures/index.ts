export { BlockBoundary, type BlockFallback } from './BlockBoundary'
export { describeFailure, logFailure } from './logFailure'
export { orElse } from './orElse'
export { replyOf } from './replyOf'
