/** A place in São Paulo where customers pick up products. */
export type StorePlace = {
  id: string
  name: string
  street: string
  number: string
  neighborhood: string
  zipCode: string
  latitude: number
  longitude: number
  /** What customers should know before they go there. */
  hint?: string
}

type Row = [
  name: string,
  street: string,
  number: string,
  neighborhood: string,
  zipCode: string,
  latitude: number,
  longitude: number,
  hint?: string,
]
const placesFrom = (firstId: number, rows: Row[]) =>
  rows.map(([name, street, number, neighborhood, zipCode, latitude, longitude, hint], index): StorePlace => ({
    id: String(firstId + index),
    name,
    street,
    number,
    neighborhood,
    zipCode,
    latitude,
    longitude,
    hint,
  }))

/** The chain's stores. */
export const chainStores = placesFrom(501, [
  ['Loja Paulista', 'Av. Paulista', '2064', 'Bela Vista', '01310-200', -23.5587, -46.6602],
  ['Loja Augusta', 'Rua Augusta', '1508', 'Consolação', '01304-001', -23.5566, -46.6567],
  ['Loja Pinheiros', 'Rua dos Pinheiros', '870', 'Pinheiros', '05422-001', -23.5661, -46.6844],
  ['Loja Santana', 'Rua Voluntários da Pátria', '1980', 'Santana', '02010-600', -23.5021, -46.6251],
  ['Loja Tatuapé', 'Rua Tuiuti', '2100', 'Tatuapé', '03307-000', -23.5402, -46.5757],
])

/** Workshops that fit tyres bought online. */
export const serviceCentres = placesFrom(901, [
  [
    'Pneus & Cia Lapa',
    'Rua Guaicurus',
    '1150',
    'Lapa',
    '05033-002',
    -23.5247,
    -46.6986,
    'Segunda a sábado, das 8h às 18h. Agende a montagem pelo telefone (11) 5550-0148.',
  ],
  [
    'Oficina do Zeca',
    'Avenida Santo Amaro',
    '3321',
    'Brooklin',
    '04555-002',
    -23.6106,
    -46.6741,
    'Segunda a sexta, das 9h às 18h. Alinhamento com 20% de desconto na montagem.',
  ],
  [
    'Centro Automotivo Penha',
    'Rua Padre João',
    '88',
    'Penha',
    '03637-000',
    -23.5285,
    -46.5431,
    'Todos os dias, das 8h às 20h.',
  ],
])

type Position = { latitude: number; longitude: number }
const kilometresPerDegree = 111

/** The places near a position, nearest first, with their distance in kilometres. */
export const nearest = <Place extends StorePlace>(places: Place[], { latitude, longitude }: Position) =>
  places
    .map((place) => ({ place, away: [place.latitude - latitude, place.longitude - longitude] }))
    .filter(({ away }) => away.every((degrees) => Math.abs(degrees) < 1))
    .map(({ place, away }) => ({
      place,
      distance: Math.round(Math.hypot(...away) * kilometresPerDegree * 100) / 100,
    }))
    .toSorted((one, other) => one.distance - other.distance)
