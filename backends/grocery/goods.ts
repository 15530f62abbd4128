/*
 * Holds the markets' products, written by aisle in `shelves` and flattened once, when the module
 * loads, into `goods` and the aisles' titles. `goodsOf` narrows the products to what a market
 * sells, and `aislesOf` derives the aisles from that result, so a market never shows an empty
 * aisle. Ids come from positions in the table, which makes the order of its entries part of the
 * data.
 */
import type { GroceryMarket } from './markets'

/** A product of the markets, at the same price in each. */
export type Good = {
  id: number
  name: string
  /** The unit of sale. */
  unit: string
  /**
   * Whole cents, so 699 means R$ 6,99.
   */
  cents: number
  /**
   * The key of the aisle in `shelves`, not its title. `goodsOf` and `aislesOf` both compare by it,
   * so renaming 'hortifruti' there means changing the filter for organic markets too.
   */
  aisle: string
  shape: string
  colour: string
}

/** Aisles by the names in their addresses, with their products. */
const shelves: Record<string, [title: string, goods: Omit<Good, 'id' | 'aisle'>[]]> = {
  hortifruti: [
    'Hortifrúti',
    [
      { name: 'Banana-prata', unit: 'cacho, cerca de 1 kg', cents: 699, shape: 'bananas', colour: 'f4c430' },
      { name: 'Tomate italiano', unit: '500 g', cents: 549, shape: 'fruit', colour: 'd7372c' },
      { name: 'Alface-crespa', unit: 'unidade', cents: 399, shape: 'leaves', colour: '6fb24a' },
      { name: 'Laranja-pera', unit: 'saco de 3 kg', cents: 1290, shape: 'fruit', colour: 'f08a1c' },
      { name: 'Maçã-verde', unit: 'bandeja com 6', cents: 1190, shape: 'fruit', colour: '8dbb3c' },
    ],
  ],
  padaria: [
    'Padaria e frios',
    [
      { name: 'Pão de forma integral', unit: '500 g', cents: 1149, shape: 'loaf', colour: 'c9803c' },
      { name: 'Queijo minas padrão', unit: 'cerca de 400 g', cents: 2490, shape: 'cheese', colour: 'f2bf3f' },
      { name: 'Leite integral', unit: '1 litro', cents: 579, shape: 'carton', colour: '2f7de1' },
      { name: 'Leite desnatado', unit: '1 litro', cents: 579, shape: 'carton', colour: '36a2a8' },
      { name: 'Ovos caipiras', unit: 'bandeja com 12', cents: 1590, shape: 'eggs', colour: '8d9aa6' },
    ],
  ],
  carnes: [
    'Carnes',
    [
      { name: 'Patinho moído', unit: 'bandeja de 500 g', cents: 2190, shape: 'meat', colour: 'c0392b' },
      {
        name: 'Filé de peito de frango',
        unit: 'bandeja de 1 kg',
        cents: 2390,
        shape: 'meat',
        colour: 'e8a48c',
      },
    ],
  ],
  mercearia: [
    'Mercearia',
    [
      { name: 'Arroz-agulhinha tipo 1', unit: '5 kg', cents: 2890, shape: 'sack', colour: 'e7a83a' },
      { name: 'Feijão-carioca', unit: '1 kg', cents: 849, shape: 'sack', colour: 'b5713d' },
      { name: 'Café torrado e moído', unit: '500 g', cents: 1890, shape: 'sack', colour: '8c3b2a' },
      { name: 'Molho de tomate', unit: '340 g', cents: 349, shape: 'tin', colour: 'c62828' },
      { name: 'Milho-verde em conserva', unit: '170 g', cents: 399, shape: 'tin', colour: 'e0a81e' },
    ],
  ],
  bebidas: [
    'Bebidas',
    [
      { name: 'Suco de uva integral', unit: '1 litro', cents: 1690, shape: 'soda', colour: '5b2a6e' },
      { name: 'Guaraná', unit: '2 litros', cents: 799, shape: 'soda', colour: '3c8c45' },
    ],
  ],
  limpeza: [
    'Limpeza',
    [
      { name: 'Detergente neutro', unit: '500 ml', cents: 269, shape: 'cleaner', colour: '1aa179' },
      { name: 'Sabão líquido', unit: '3 litros', cents: 3490, shape: 'cleaner', colour: '2f7de1' },
    ],
  ],
}

/**
 * Each aisle has a block of a hundred ids. 'Leite integral' is third in the second aisle, so it
 * gets 5000 + 100 + 2 = 5102. Putting a product or an aisle before others shifts the ids that
 * follow, while adding at the end keeps them. More than a hundred products in an aisle would run
 * into the next block.
 */
export const goods = Object.entries(shelves).flatMap(([aisle, [, list]], row) =>
  list.map((good, place): Good => ({ id: 5000 + 100 * row + place, aisle, ...good })),
)
/**
 * Keeps the order of `shelves`, which is also the order in which `aislesOf` returns a market's
 * aisles.
 */
const titles = Object.entries(shelves).map(([id, [title]]) => ({ id, title }))

/** The products of a market. Organic ones sell only what they grow. */
export const goodsOf = ({ typeId }: GroceryMarket) =>
  typeId === 6 ? goods.filter(({ aisle }) => aisle === 'hortifruti') : goods

/**
 * Markets of type 6 end up with the single aisle 'hortifruti', the others with all of them.
 */
export const aislesOf = (market: GroceryMarket) =>
  titles.filter(({ id }) => goodsOf(market).some(({ aisle }) => aisle === id))
