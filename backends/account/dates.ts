const place = { timeZone: 'America/Sao_Paulo' } as const

/** A day as customers read it: "17/12/2026". */
export const dateOf = (moment: Date) => moment.toLocaleDateString('pt-BR', place)
/** The same within a year: "17/12". */
export const dayOf = (moment: Date) => dateOf(moment).slice(0, 5)
/** A full hour: "20h00". */
export const hourOf = (moment: Date) =>
  `${moment.toLocaleTimeString('pt-BR', { ...place, hour: '2-digit' }).slice(0, 2)}h00`
