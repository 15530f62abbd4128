/** The number of reviews as a product's card words it, or in brackets elsewhere. */
export function countReviews(quantity: number, variant?: string) {
  if (variant !== 'productCard') return quantity > 0 ? `(${quantity})` : ''
  if (!quantity) return 'sem avaliações'
  return quantity === 1 ? '1 avaliação' : `${quantity} avaliações`
}
