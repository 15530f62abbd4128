/*
 * Wraps the specification table in LoadedProduct, so the table is drawn only once the product is
 * in the store, and leaves out the attribute "Assunto" by its exact name.
 */
import { Wrapper } from '../../../design_kit'
import type { RouteParams } from '../../store/navigation'
import { LoadedProduct } from '../shared/LoadedProduct'
import { SpecificationTable } from './SpecificationTable'

/** The technical sheet without a book's subjects, which are for searches. */
export const SpecificationScreen = ({ params: { id = '' } }: { params: RouteParams }) => (
  <LoadedProduct productId={id}>
    <Wrapper style={white} contentContainerStyle={padded}>
      <SpecificationTable productId={id} excludedAttributes={['Assunto']} />
    </Wrapper>
  </LoadedProduct>
)

const white = { backgroundColor: 'white' }
const padded = { padding: 10 }
