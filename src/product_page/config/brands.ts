import type { BrandKey } from '../../core/brand'

type Brand = {
  name: string
  /** The name with its article, as in "em oferta no Pilostra". */
  place: string
  /** The brand's code in addresses. */
  id: string
  color: string
  /** Payment code of the brand's own card. */
  card: string
}

export const brands: Record<BrandKey, Brand> = {
  ovra: { name: 'Ovrana', place: 'na Ovrana', id: '02', color: '#f80032', card: 'CARTAO_OVRA_MASTERCARD' },
  teka: { name: 'Tekamar', place: 'no Tekamar', id: '03', color: '#0433FF', card: 'CARTAO_TEKA_VISA' },
  pilo: {
    name: 'Pilostra',
    place: 'no Pilostra',
    id: '01',
    color: '#FF6914',
    card: 'CARTAO_PILO_MASTERCARD',
  },
  vrun: { name: 'Vrunela', place: 'no Vrunela', id: '04', color: '#4D1D78', card: 'CARTAO_VRUN_VISA' },
}
