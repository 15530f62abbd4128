import { Svg, Touchable } from '../../../design_kit'
import type { OfferRecord } from '../../../offers'
import { useBrand } from '../../store/pageHooks'
import { showModal } from '../../store/page/modal'
import { usePageDispatch } from '../../store/usePageState'
import { Sentence } from '../../shared/Sentence'
import { storeOfferWords } from './storeOfferWords'
import { storeWords } from './storeWords'

/** How to get a product from a store. For one brand, a tap on the text explains more. */
export function StoreOfferText({ offer, isOnlyOffer }: { offer: OfferRecord; isOnlyOffer: boolean }) {
  const brand = useBrand()
  const dispatch = usePageDispatch()
  const words = storeOfferWords(offer, brand, isOnlyOffer)
  if (!storeWords[brand].isExplained) return <Sentence textAlign="center" words={words} />
  return (
    <Touchable
      onPress={() => dispatch(showModal('modal-kelm-info', { type: isOnlyOffer ? 'exclusive' : 'all' }))}
    >
      <Sentence textAlign="center" words={[...words, ' ']}>
        <Svg image="icon-attendance-doubt" width={20} height={16} fill="#666" />
      </Sentence>
    </Touchable>
  )
}
