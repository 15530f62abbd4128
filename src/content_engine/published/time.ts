import type { ManipulateType } from 'dayjs'
import { getCurrentDateWithSum, readDate } from '../../core/formats'

export const getCurrentTime = () => getCurrentDateWithSum(0, 'seconds')

/** From b to a in whole units; milliseconds where no unit is named. */
export const getTimeInterval = (a: string, b: string, unit?: ManipulateType) =>
  readDate(a).diff(readDate(b), unit)
