import type { RouteParams } from '../store/navigation'
import { PaddedScreen } from '../loading/PaddedScreen'
import { SpecificationTable } from './SpecificationTable'

/** The technical sheet. It leaves out a book's subjects, which only serve searches. */
export const SpecificationScreen = ({ params: { id = '' } }: { params: RouteParams }) => (
  <PaddedScreen productId={id}>
    <SpecificationTable productId={id} excludedAttributes={['Assunto']} />
  </PaddedScreen>
)
