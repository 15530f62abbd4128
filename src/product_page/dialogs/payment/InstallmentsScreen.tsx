import type { OfferRecord } from '../../../offers'
import type { RouteParams } from '../../store/navigation'
import { InstallmentsContent } from './InstallmentsContent'

/** The plans of the offer that it is opened with. */
export function InstallmentsScreen({ params }: { params: RouteParams }) {
  const offer = params.offer as OfferRecord | undefined
  return offer ? <InstallmentsContent offer={offer} /> : null
}
