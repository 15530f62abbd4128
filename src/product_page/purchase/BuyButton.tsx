import { useState } from 'react'
import { Button } from '../../design_kit'
import type { OfferRecord } from '../../offers'
import { canShowPickupStoreModalOnPressBuyButton } from '../pickup_stores/kelmStore'
import { useBrand, useConfiguration, useFeature } from '../store/pageHooks'
import { showModal } from '../store/page/modal'
import { useChoice, useMainOffer } from '../store/productHooks'
import { usePageDispatch } from '../store/usePageState'
import { useBuyboxStore } from '../pickup_stores/nearest/useBuyboxStore'
import { BuyConfirmationSheet } from './BuyConfirmationSheet'
import { buttonLook } from './buttonLook'
import { useBuy } from './useBuy'

/**
 * Buys an offer. Offers of the store chain require the choice of a store first. Used products require a confirmation, and
 * so do chosen variations while `confirmSelection` is on.
 */
export function BuyButton({ offer, pickUpStoreOffer, productId, 'aria-label': name }: BuyButtonProps) {
  const [isAsking, setAsking] = useState(false)
  const dispatch = usePageDispatch()
  const brand = useBrand()
  const configuration = useConfiguration()
  const isConfirmed = useFeature('confirmSelection')
  const { selectedVars } = useChoice(productId)
  const { isInternational } = useMainOffer(productId)
  const store = useBuyboxStore(productId, offer)
  const buy = useBuy(productId, offer, store)

  const isOfStores = !offer && Boolean(pickUpStoreOffer)
  const wantsStore =
    isOfStores ||
    canShowPickupStoreModalOnPressBuyButton({ offer, configuration, sellerStoreId: store?.sellerStoreId })
  const wantsAnswer = offer?.condition === 'USED' || (isConfirmed && Object.keys(selectedVars).length > 0)

  function press() {
    if (wantsStore) dispatch(showModal('modal-pickup-store-b'))
    else if (wantsAnswer) setAsking(true)
    else buy()
  }
  function confirm() {
    setAsking(false)
    buy({ after: 1000 })
  }
  return (
    <>
      <Button
        id="btn-buy"
        variant="primary"
        fullWidth
        disabled={!offer && !pickUpStoreOffer}
        {...buttonLook(brand, { isOfStores, isInternational })}
        aria-label={name}
        onPress={press}
      />
      {wantsAnswer && (
        <BuyConfirmationSheet
          isUsed={offer?.condition === 'USED'}
          selectedVars={selectedVars}
          visible={isAsking}
          onHide={() => setAsking(false)}
          onPress={confirm}
        />
      )}
    </>
  )
}
type BuyButtonProps = {
  offer?: OfferRecord
  pickUpStoreOffer?: OfferRecord
  productId: string
  /** Names the seller where several offers have a button. */
  'aria-label'?: string
}
