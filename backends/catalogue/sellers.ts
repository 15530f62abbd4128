export type Seller = {
  id: string
  name: string
  city: string
  state: string
  /** The departments that it sells; all of them if missing. */
  deals?: string[]
}

/** The first is the shop itself. */
export const sellers: [Seller, ...Seller[]] = [
  { id: '41820937000152', name: 'Loja Oficial', city: 'São Paulo', state: 'SP' },
  {
    id: '11222333000144',
    name: 'Casa Ipê',
    city: 'Campinas',
    state: 'SP',
    deals: ['moveis', 'eletroportateis', 'mercado', 'pet', 'ferramentas', 'bebes'],
  },
  {
    id: '22333444000155',
    name: 'Mundo Eletro',
    city: 'Belo Horizonte',
    state: 'MG',
    deals: ['eletrodomesticos', 'eletroportateis', 'tv-e-video', 'informatica', 'automotivo'],
  },
  {
    id: '33444555000166',
    name: 'Livraria Maré',
    city: 'Rio de Janeiro',
    state: 'RJ',
    deals: ['livros', 'brinquedos'],
  },
  {
    id: '44555666000177',
    name: 'Empório Sul',
    city: 'Curitiba',
    state: 'PR',
    deals: ['mercado', 'beleza', 'moda', 'esporte', 'pet'],
  },
  {
    id: '55666777000188',
    name: 'Bazar do Nordeste',
    city: 'Recife',
    state: 'PE',
    deals: ['moda', 'beleza', 'brinquedos', 'bebes', 'moveis', 'esporte', 'ferramentas'],
  },
  {
    id: '66777888000199',
    name: 'Tech Point',
    city: 'Florianópolis',
    state: 'SC',
    deals: ['celulares', 'informatica', 'tv-e-video', 'automotivo'],
  },
]

export const [ownSeller] = sellers

/** The group's chain of stores, which sells from its shelves. */
export const storeChain: Seller = {
  id: '52931048000173',
  name: 'Kelm',
  city: 'São Paulo',
  state: 'SP',
}

/** The sellers of a department. */
export const sellersIn = (department: string) =>
  sellers.filter(({ deals }) => !deals || deals.includes(department))

/** How customers rate a seller, from 3.5 to 5 stars. */
export const scoreOf = (sellerId: string) => 3.5 + (Number(sellerId.slice(0, 2)) % 15) / 10
