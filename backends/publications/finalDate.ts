import type { World } from '../world'

/** A countdown's end as editors write it. */
export const finalDate = (world: World, hours: number) => {
  const [date, time] = world
    .time(hours)
    .toLocaleString('pt-BR', { timeZone: 'America/Sao_Paulo' })
    .split(', ')
  return `${date} ${time}`
}

/** The same for what lasts until midnight. */
export const endOfDay = (world: World) => finalDate(world, 0).replace(/ .*/, ' 23:59:59')
