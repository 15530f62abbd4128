import dayjs, { type ManipulateType } from 'dayjs'
import { readDate } from '../../core/formats'

const pattern = 'DD/MM/YYYY HH:mm:ss'

export const getCurrentTime = () => dayjs().format(pattern)

/** From b to a in whole units; milliseconds where no unit is named. */
export const getTimeInterval = (a: string, b: string, unit?: ManipulateType) =>
  dayjs(readDate(a).valueOf()).diff(readDate(b).valueOf(), unit)
