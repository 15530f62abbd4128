/*
 * Shows a seller's header with a score, then with a picture and logo, and the same seller as a
 * store within the store.
 */
import { SellerHeader, StoreInStoreInfo } from '../../../src/content_blocks'
import type { Specimens } from '../specimen'

const seller = {
  name: 'Casa Moura',
  description:
    'Há trinta anos no comércio de móveis e utilidades, a Casa Moura entrega em todo o Brasil a partir de Curitiba. Produtos com garantia de fábrica e atendimento de segunda a sábado.',
  policy: {
    delivery: 'Despachamos em até dois dias úteis. O prazo conta da confirmação do pagamento.',
    exchange: 'Você tem sete dias para desistir da compra. A coleta é gratuita.',
  },
}
const banner = '/pictures/banner/750x450/8a4b2f/sofa/Casa Moura/Móveis desde 1994.svg'

/**
 * One seller feeds all three. The second header sets policy to undefined after the spread, which
 * takes away the texts on delivery and exchange.
 */
export const specimens: Specimens = {
  'seller with a score': <SellerHeader {...seller} banner={false} score={4.5} />,
  'brand with picture and logo': (
    <SellerHeader {...seller} banner={banner} logo="/pictures/sofa/8a4b2f.svg" policy={undefined} />
  ),
  'store in the store': <StoreInStoreInfo {...seller} />,
}
