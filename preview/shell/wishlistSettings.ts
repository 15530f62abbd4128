/** Where the app's list of saved products is had, and the service that changes it. */
export const wishlistSettings = (backEnds: string) => ({
  product_endpoint: `${backEnds}/wishlist/saved`,
  wishlist_endpoint: `${backEnds}/wishlist`,
  api_key: 'cHJldmlldzpwcmV2aWV3',
})
