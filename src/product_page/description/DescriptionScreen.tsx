import { Wrapper } from '../../design_kit'
import type { RouteParams } from '../store/navigation'
import { useConfiguration } from '../store/pageHooks'
import { useComposition } from '../store/productHooks'
import { descriptionAddress, descriptionPosition } from './descriptionAddress'
import { DescriptionFrame } from './DescriptionFrame'
import { ProductDisclaimer } from './ProductDisclaimer'

/** The description as a screen, after what the law wants said first. */
export function DescriptionScreen({ params: { id = '' } }: { params: RouteParams }) {
  const configuration = useConfiguration()
  const published = useComposition(id)?.components?.[descriptionPosition]
  return (
    <Wrapper style={white} contentContainerStyle={whole}>
      <ProductDisclaimer productId={id} />
      <DescriptionFrame address={descriptionAddress(id, configuration, published)} />
    </Wrapper>
  )
}

const white = { backgroundColor: 'white' }
const whole = { flexGrow: 1 }
