/*
 * Shows the service centers on a white, padded screen of their own. `LoadedProduct` surrounds the
 * content because a link can lead here before the product page has loaded anything.
 */
import { Wrapper } from '../../../design_kit'
import type { RouteParams } from '../../store/navigation'
import { LoadedProduct } from '../shared/LoadedProduct'
import { ServiceCenterContent } from './ServiceCenterContent'

/** The same as a screen, to which links lead. */
export const PickupServiceCenterScreen = ({ params: { id = '' } }: { params: RouteParams }) => (
  <LoadedProduct productId={id}>
    <Wrapper style={white} contentContainerStyle={padded}>
      <ServiceCenterContent productId={id} />
    </Wrapper>
  </LoadedProduct>
)

const white = { backgroundColor: 'white' }
const padded = { padding: 10 }
