/*
 * Publishes one seller's store page, with a banner and up to eight of its products, and the
 * settings block that goes with it.
 */
import { products } from '../catalogue/products'
import { page, productItem } from './blocks'
import type { Edition } from './edition'

/** The seller with a store page of its own. */
export const ownStore = 'casa-ipe'
/**
 * Must equal seller.name in the catalogue to the letter, accent included: storePage selects
 * products by it, and without a match the carousel is empty.
 */
const name = 'Casa Ipê'

/**
 * Only the config block leaves this expression; the page around it serves to build it.
 */
export const ownStoreSettings = page('loja', {
  config: { type: 'zemba-config', viewType: 'Lojista Especial', forceSellerId: 'sim' },
}).config

export const storePage = ({ draw }: Edition) =>
  page(ownStore, {
    contenttop1: {
      type: 'zemba-banner',
      children: [
        {
          title: name,
          ...draw.banner(['sofa', 'wardrobe'], name, 'a sua casa com carinho', { size: [750, 260] }),
        },
      ],
    },
    contentmiddle1: {
      type: 'zemba-carousel',
      showcaseTitle: 'Destaques da loja',
      children: products
        .filter(({ seller }) => seller.name === name)
        .slice(0, 8)
        .map(productItem),
    },
  })
