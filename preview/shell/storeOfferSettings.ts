/** Settings for the offers of the physical stores: their back end, which also activates them. */
export const storeOfferSettings = (backEnds: string) => ({
  offers_with_facets_endpoint: `${backEnds}/store-offers/offer`,
  activation_offer_endpoint: `${backEnds}/store-offers/activation`,
  remote_offer_activation_enabled: true,
})
