/** What a product's record says of the offer that it shows. */
type ShownOffer = {
  offerId?: string | null
  additionalInfo?: { buyboxToken?: string | null } | null
  pickupStoreIncluded?: boolean | null
  pickupStoreExclusive?: boolean | null
}

/** What a link to a product's page says of the very offer that was pressed, each as "name=value". */
export function offerParameters(offer: ShownOffer) {
  const { offerId, additionalInfo, pickupStoreIncluded, pickupStoreExclusive } = offer
  return [
    ...(additionalInfo?.buyboxToken ? [`buyboxToken=${additionalInfo.buyboxToken}`] : []),
    ...(offerId ? [`offerId=${offerId}`] : []),
    `isO2O=${Boolean(pickupStoreIncluded || pickupStoreExclusive)}`,
  ]
}
