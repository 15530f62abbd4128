import { sellers } from './sellers'

/** Shops of one city's streets, each with what it sells. */
const streetShops = [
  ['Armazém São Bento', 'coffee', 'a0522d'],
  ['Bazar Estrela', 'bag', 'c2185b'],
  ['Casa & Cor Pinheiros', 'sofa', '2e7d32'],
  ['Eletro Avenida', 'fan', '1565c0'],
  ['Livraria Central', 'book', '6a1b9a'],
  ['Ponto do Celular', 'phone', '37474f'],
  ['São Jorge Móveis', 'wardrobe', '8d6e63'],
  ['Ótica Bela Vista', 'glasses', '00838f'],
] as const

/** The sellers with a shop in a place, and how to reach them in an app. */
export function localSellers(state = '', city = '', app: string, origin: string) {
  const known = sellers.map((seller) => ({ ...seller, shape: 'table', colour: '455a64' }))
  const streets = streetShops.map(([name, shape, colour], index) => {
    return { id: `rua-${index + 1}`, name, city: 'São Paulo', state: 'SP', shape, colour }
  })
  return [...known, ...streets]
    .filter((seller) => seller.state === state && (!city || seller.city === city))
    .map(({ shape, colour, ...seller }) => ({
      ...seller,
      image: `${origin}/pictures/${shape}/${colour}.svg`,
      link: `${app}://navigation/busca?s_term=${encodeURIComponent(seller.name)}`,
    }))
}
