import type { RouteParams } from '../store/navigation'
import { ProductScreen } from '../loading/ProductScreen'
import { SpecificationTable } from './SpecificationTable'

/** The technical sheet without a book's subjects, which are for searches. */
export const SpecificationScreen = ({ params: { id = '' } }: { params: RouteParams }) => (
  <ProductScreen productId={id}>
    <SpecificationTable productId={id} excludedAttributes={['Assunto']} />
  </ProductScreen>
)
