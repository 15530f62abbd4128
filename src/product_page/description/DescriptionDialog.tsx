/*
 * Shows a product's description in a modal window. The publication slot gets the first say, and
 * `DescriptionFrame` is what it shows when empty, addressed to the description service because no
 * published component is passed on.
 */
import { Navigation } from '../../design_kit'
import { PublicationSlot } from '../publications/PublicationSlot'
import { useConfiguration } from '../store/pageHooks'
import type { DialogProps } from '../shared/DialogProps'
import { descriptionAddress, descriptionPosition } from './descriptionAddress'
import { DescriptionFrame } from './DescriptionFrame'
import { FirstChapterButton } from './FirstChapterButton'

/** A product's description, or a book's synopsis. */
export function DescriptionDialog({ productId, params, show, onHide }: DialogProps) {
  const configuration = useConfiguration()
  // `params` may be absent or hold another type, so a title such as 'Sinopse' counts only as a
  // string.
  const title = typeof params?.title === 'string' ? params.title : 'Descrição'
  return (
    <Navigation title={title} spacing={null} visible={show} onHide={onHide}>
      <PublicationSlot
        productId={productId}
        position={descriptionPosition}
        onEmpty={<DescriptionFrame address={descriptionAddress(productId, configuration)} />}
      />
      <FirstChapterButton productId={productId} />
    </Navigation>
  )
}
