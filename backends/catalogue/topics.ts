import type { Product } from './products'

/** Kinds of products that share the same reviews and questions. */
const topics = {
  phone: 'smartphones tablets',
  gadget:
    'smartwatches fones carregadores caixas-de-som soundbars projetores videogames tv-box cameras impressoras mouses roteadores armazenamento som-automotivo',
  screen: 'tvs monitores',
  computer: 'notebooks',
  appliance: 'geladeiras fogoes lavadoras micro-ondas ar-condicionado purificadores',
  kitchen: 'fritadeiras cafeteiras liquidificadores batedeiras panelas-eletricas churrasqueiras',
  device: 'ventiladores aspiradores ferros secadores barbeadores',
  seat: 'sofas cadeiras poltronas colchoes',
  furniture: 'guarda-roupas mesas estantes luminarias',
  story:
    'romances infantis gastronomia fantasia terror ficcao-cientifica policiais poesia literatura-nacional crescimento-pessoal',
  paper: 'cadernos',
  care: 'perfumes cremes cabelos',
  makeup: 'maquiagem',
  toy: 'bonecas carrinhos blocos pelucias jogos quebra-cabecas patinetes',
  sport: 'bicicletas bolas mochilas musculacao camping garrafas',
  clothes: 'tenis camisetas calcas vestidos bones',
  accessory: 'capinhas bolsas oculos relogios',
  vehicle: 'pneus baterias capacetes',
  diaper: 'fraldas',
  baby: 'carrinhos-de-bebe mamadeiras cadeirinhas',
  food: 'cafes chocolates vinhos',
  cleaning: 'limpeza',
  tool: 'parafusadeiras ferramentas-manuais',
  pet: 'racoes camas-pet',
  code: 'creditos-para-jogos',
}
export type Topic = keyof typeof topics

const byKind = new Map(
  Object.entries(topics).flatMap(([topic, kinds]) => kinds.split(' ').map((kind) => [kind, topic as Topic])),
)

export const topicOf = ({ kind }: Pick<Product, 'kind'>): Topic => byKind.get(kind.id) ?? 'gadget'
