import type { Product } from '../catalogue/products'

/** A service that can be bought with a product, for a share of its price in per cent or for a fee in cents. */
type Service = {
  id: string
  optionId: string
  share?: number
  fee?: number
  isFor: (product: Product) => boolean
}

const lasting = ['celulares', 'tv-e-video', 'informatica', 'eletrodomesticos', 'eletroportateis']
const isLasting = ({ department }: Product) => lasting.includes(department.id)
const is =
  (...kinds: string[]) =>
  ({ kind }: Product) =>
    kinds.includes(kind.id)

const services: Service[] = [
  { id: 'GARANTIA_ESTENDIDA', optionId: '1_ANO', share: 9, isFor: isLasting },
  { id: 'GARANTIA_ESTENDIDA', optionId: '2_ANOS', share: 18, isFor: isLasting },
  {
    id: 'ROUBO_FURTO',
    optionId: '1_ANO',
    share: 14,
    isFor: ({ department }) => department.id === 'celulares',
  },
  { id: 'INSTALACAO_GELADEIRA', optionId: 'DEFAULT', fee: 14990, isFor: is('geladeiras') },
  { id: 'INSTALACAO_LAVADORA_ROUPA', optionId: 'DEFAULT', fee: 12990, isFor: is('lavadoras') },
  { id: 'INSTALACAO_TV_ATE_46', optionId: 'DEFAULT', fee: 19990, isFor: is('tvs') },
  {
    id: 'MONTAGEM_MOVEL',
    optionId: 'DEFAULT',
    fee: 9990,
    isFor: ({ department }) => department.id === 'moveis',
  },
  // Current apps don't know this service, as happens when a new one is introduced.
  { id: 'LIMPEZA_ESTOFADO', optionId: 'DEFAULT', fee: 7990, isFor: is('sofas') },
]

/** The services that can be bought with a product, each with its price in cents for one piece. */
export const servicesFor = (product: Product, cents: number) =>
  services
    .filter(({ isFor }) => isFor(product))
    .map(({ id, optionId, share = 0, fee }) => ({
      id,
      optionId,
      cents: fee ?? Math.round((cents * share) / 100),
    }))
