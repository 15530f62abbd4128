const reais = new Intl.NumberFormat('pt-BR', { minimumFractionDigits: 2 })

/** An amount of cents as customers read it: R$ 1.299,90. */
export const money = (cents: number) => `R$ ${reais.format(cents / 100)}`
