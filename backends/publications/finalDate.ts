import type { World } from '../world'

/** The end of a countdown, in the editors' format. */
export const finalDate = (world: World, hours: number) => {
  const [date, time] = world
    .time(hours)
    .toLocaleString('pt-BR', { timeZone: 'America/Sao_Paulo' })
    .split(', ')
  return `${date} ${time}`
}

/** The same for a countdown until midnight. */
export const endOfDay = (world: World) => finalDate(world, 0).replace(/ .*/, ' 23:59:59')
