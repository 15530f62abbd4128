export type Seller = { id: string; name: string; city: string; state: string }

/** The first is the shop itself. */
export const sellers: [Seller, ...Seller[]] = [
  { id: '41820937000152', name: 'Loja Oficial', city: 'São Paulo', state: 'SP' },
  { id: '11222333000144', name: 'Casa Ipê', city: 'Campinas', state: 'SP' },
  { id: '22333444000155', name: 'Mundo Eletro', city: 'Belo Horizonte', state: 'MG' },
  { id: '33444555000166', name: 'Livraria Maré', city: 'Rio de Janeiro', state: 'RJ' },
  { id: '44555666000177', name: 'Empório Sul', city: 'Curitiba', state: 'PR' },
  { id: '55666777000188', name: 'Bazar do Nordeste', city: 'Recife', state: 'PE' },
  { id: '66777888000199', name: 'Tech Point', city: 'Florianópolis', state: 'SC' },
]
