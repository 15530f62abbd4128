import type { State } from '../country/states'
import type { World } from '../world'

/** One of the partner's markets. */
export type GroceryMarket = {
  id: number
  slug: string
  name: string
  typeId: number
  /** Whether customers can pick up orders too, or only that. */
  pickUp?: 'too' | 'only'
  minimum?: number
  /** In kilometres from the customer. */
  distance?: number
  hasNoLogo?: boolean
  delivers: string
  /** The hour until which it still delivers today. */
  until?: number
  /** The group's own stores are shown by the app itself. */
  isKelm?: boolean
  /** The states that it delivers in; all of them if missing. */
  states?: string[]
}

export const marketTypes = [
  { id: 1, label: 'Supermercados' },
  { id: 4, label: 'Mercados Express' },
  { id: 6, label: 'Mercados Especializados' },
  { id: 7, label: 'Ovrana' },
  { id: 3, label: 'Ovos de Páscoa' },
]

export const groceryMarkets: GroceryMarket[] = [
  {
    ...{ id: 101, slug: 'jardim-novo', name: 'Jardim Novo Supermercados', typeId: 1, pickUp: 'too' },
    ...{ minimum: 80, distance: 1.24, delivers: 'entrega hoje, das 18h às 20h', until: 18 },
  },
  {
    ...{ id: 102, slug: 'tres-colinas', name: 'Três Colinas', typeId: 1 },
    ...{ minimum: 120, distance: 2.86, delivers: 'entrega hoje, das 20h às 22h', until: 20 },
  },
  {
    ...{ id: 103, slug: 'emporio-da-vila-sao-bento', name: 'Empório da Vila São Bento e Filhos', typeId: 1 },
    ...{ minimum: 99.9, distance: 3.4, delivers: 'entrega amanhã, das 8h às 10h', pickUp: 'too' },
  },
  {
    ...{ id: 104, slug: 'bom-cesto', name: 'Bom Cesto Atacado', typeId: 1, hasNoLogo: true },
    ...{ minimum: 1200, distance: 7.95, delivers: 'entrega amanhã, das 10h às 13h' },
  },
  {
    ...{ id: 105, slug: 'mercado-aurora', name: 'Mercado Aurora', typeId: 1 },
    ...{ minimum: 60, delivers: 'entrega hoje, das 19h às 21h', until: 19 },
  },
  {
    ...{ id: 106, slug: 'deposito-santa-fe', name: 'Depósito Santa Fé', typeId: 1, pickUp: 'only' },
    ...{ distance: 4.1, delivers: 'retire hoje, até as 21h', until: 21 },
  },
  {
    ...{ id: 201, slug: 'esquina-ja', name: 'Esquina Já', typeId: 4, distance: 0.42 },
    ...{ delivers: 'entrega em até 40 minutos' },
  },
  {
    ...{ id: 202, slug: 'pratico', name: 'Prático', typeId: 4, minimum: 25, distance: 0.98, pickUp: 'too' },
    ...{ delivers: 'entrega em até 1 hora' },
  },
  {
    ...{ id: 203, slug: 'leva-e-traz', name: 'Leva & Traz', typeId: 4, minimum: 30, distance: 1.7 },
    ...{ delivers: 'entrega em até 1 hora', states: ['SP', 'RJ', 'MG'] },
  },
  {
    ...{ id: 301, slug: 'horta-do-quintal', name: 'Horta do Quintal Orgânicos', typeId: 6 },
    ...{ minimum: 50, distance: 5.3, delivers: 'entrega às terças e sextas', states: ['SP', 'PR', 'SC'] },
  },
  {
    ...{ id: 401, slug: 'lojas-ovrana', name: 'Lojas Ovrana', typeId: 7, isKelm: true, distance: 1.1 },
    ...{ delivers: 'receba em 3 horas', states: ['SP', 'RJ'] },
  },
]

/** The time of delivery or pick-up for an order placed now. */
export const nextDelivery = ({ delivers, until = 24 }: GroceryMarket, world: World) =>
  world.hour < until ? delivers : delivers.replace('hoje', 'amanhã')

/** The north isn't served yet. */
export const marketsIn = (state?: State) =>
  state && state.zone !== 'Norte'
    ? groceryMarkets.filter(({ states }) => states?.includes(state.code) ?? true)
    : []
