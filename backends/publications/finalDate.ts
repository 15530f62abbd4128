import type { World } from '../world'

/** A countdown's end as editors write it. */
export const finalDate = (world: World, hours: number) => {
  const [date, time] = world
    .time(hours)
    .toLocaleString('pt-BR', { timeZone: 'America/Sao_Paulo' })
    .split(', ')
  return `${date} ${time}`
}

/** An end at the next ten in the evening: whoever sets the clock just before it sees the countdown run out. */
export function tonight(world: World) {
  const [, time = ''] = finalDate(world, 0).split(' ')
  const [hours = 0, minutes = 0, seconds = 0] = time.split(':').map(Number)
  const left = 22 - hours - minutes / 60 - seconds / 3600
  return finalDate(world, left > 0 ? left : left + 24)
}
