import type { RouteParams } from '../store/navigation'
import { PaddedScreen } from '../loading/PaddedScreen'
import { SpecificationTable } from './SpecificationTable'

/** The technical sheet without a book's subjects, which are for searches. */
export const SpecificationScreen = ({ params: { id = '' } }: { params: RouteParams }) => (
  <PaddedScreen productId={id}>
    <SpecificationTable productId={id} excludedAttributes={['Assunto']} />
  </PaddedScreen>
)
