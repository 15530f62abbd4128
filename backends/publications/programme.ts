/*
 * Repeats one daily schedule over seven days, with dates counted from the world's time. Dates are
 * written for São Paulo's time zone, so the server's own zone doesn't shift them.
 */
import type { World } from '../world'
import type { Drawings } from './drawings'

/**
 * The slots join up to cover 24 hours, the last ending at midnight. Start times must differ,
 * because they complete the _id, as in dia0-06:00.
 */
const shows = [
  ['00:00', '06:00', 'Madrugada de Achados', 'Caio Reis', 'soundbar'],
  ['06:00', '12:00', 'Bom Dia, Ofertas', 'Marina Sales', 'coffee'],
  ['12:00', '18:00', 'Casa em Ordem', 'Beto Lima', 'vacuum'],
  ['18:00', '22:00', 'Cozinha em Dia', 'Lia Prado', 'mixer'],
  ['22:00', '00:00', 'Som na Sala', 'Caio Reis', 'speaker'],
] as const

/** The television programme of seven days, starting with yesterday. */
export const programme = (world: World, { product }: Drawings) =>
  [-1, 0, 1, 2, 3, 4, 5].map((day) => ({
    _id: `dia${day}`,
    scheduleDate: world.time(day * 24).toLocaleDateString('pt-BR', { timeZone: 'America/Sao_Paulo' }),
    children: shows.map(([schedule, scheduleEnd, scheduleTitle, presenter, shape]) => ({
      _id: `dia${day}-${schedule}`,
      schedule,
      scheduleEnd,
      scheduleTitle,
      presenter,
      image: product(shape),
      scheduleSummary: `${presenter} mostra as ofertas do dia ao vivo e responde às perguntas de quem está em casa.`,
    })),
  }))
