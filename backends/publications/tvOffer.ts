import { products } from '../catalogue/products'
import { page, productItem } from './blocks'

/** The page of the sales programme on television: its video, and more products from it. */
export const tvOfferPage = page('tv-offer', {
  offerstv1: {
    type: 'zemba-video',
    children: [{ title: 'Ao vivo', videoURL: 'https://videos.example/watch?v=video1' }],
  },
  contentmiddle1: {
    type: 'zemba-carousel',
    showcaseTitle: 'Também no programa',
    children: products
      .filter(({ department }) => department.id === 'eletroportateis')
      .slice(8, 16)
      .map(productItem),
  },
})
