import { BFFService } from '../../../core/api'
import { orElse } from '../../../core/failures'

export type OfferSummary = { name: string; integer?: string; cents?: string }

/** What a card tells of its offer; the price in two parts, as they are written in different sizes. */
export const fetchOfferSummary = (productId: string) =>
  orElse<OfferSummary, OfferSummary>(
    'Falha ao obter dados do produto',
    { name: 'Oops, não foi possível obter os dados dessa oferta.' },
    async () => {
      const [product] = await new BFFService('home').fetchProductCells(productId ? [productId] : [])
      if (!product) return { name: 'Toque aqui para ver essa oferta.' }
      const { name, price } = product
      if (!price) return { name }
      const [integer = '?', cents = '?'] = price.replace('R$ ', '').split(',')
      return { name, integer, cents }
    },
  )
