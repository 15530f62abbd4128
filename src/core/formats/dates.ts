import dayjs from 'dayjs'
import 'dayjs/locale/pt-br'

/** A date as Brazilian Portuguese writes it, in the given pattern. */
export const writeDate = (date: dayjs.ConfigType, pattern: string) =>
  dayjs(date).locale('pt-br').format(pattern)
