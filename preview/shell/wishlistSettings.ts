/** Settings for the saved products: the addresses to read and to change them. */
export const wishlistSettings = (backEnds: string) => ({
  product_endpoint: `${backEnds}/wishlist/saved`,
  wishlist_endpoint: `${backEnds}/wishlist`,
  api_key: 'cHJldmlldzpwcmV2aWV3',
})
