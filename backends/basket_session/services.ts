import type { BasketLine } from './basketLines'

type Offered = { id: string; optionId: string; share: number }

/** Warranties and insurances, with their share of the price in per cent. */
const forWhatLasts: Offered[] = [
  { id: 'GARANTIA_ESTENDIDA', optionId: '1_ANO', share: 9 },
  { id: 'GARANTIA_ESTENDIDA', optionId: '2_ANOS', share: 16 },
  { id: 'ROUBO_FURTO', optionId: '1_ANO', share: 14 },
]
const lasting = ['celulares', 'tv-e-video', 'informatica', 'eletrodomesticos', 'eletroportateis']
/** What is put up at the customer's home, by kind or department. */
const installations = new Map([
  ['geladeiras', 'INSTALACAO_GELADEIRA'],
  ['lavadoras', 'INSTALACAO_LAVADORA_ROUPA'],
  ['tvs', 'INSTALACAO_TV_ATE_46'],
  ['ar-condicionado', 'INSTALACAO_AR_CONDICIONADO'],
  ['moveis', 'MONTAGEM_MOVEL'],
])

/** What can be had with a line, and which of it the customer took. */
export function availableServices({ product, cents, services }: BasketLine) {
  const { department, kind } = product
  const installation = installations.get(kind.id) ?? installations.get(department.id)
  const offered = [
    ...(lasting.includes(department.id) ? forWhatLasts : []),
    ...(installation ? [{ id: installation, optionId: 'DEFAULT', share: 12 }] : []),
  ]
  return offered.map(({ id, optionId, share }) => ({
    id,
    optionId,
    cents: Math.round((cents * share) / 100),
    selected: services.some((taken) => taken.id === id && taken.optionId === optionId),
  }))
}
