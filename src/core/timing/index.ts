export {
  clockTime,
  formatChronometerTime,
  formatedDate,
  isTimerEnd,
  newStartCountdown,
  remaining,
  type CountdownParts,
} from './countdown'
export { gate } from './gate'
export { inTime } from './inTime'
export { useCountdown } from './useCountdown'
export { useNow } from './useNow'
