/*
 * Builds a publication from a component type and a list of product ids. `more` is spread last, so
 * it can add fields or replace the _id and the children.
 */
import type { Publication } from '../../src/core/api'

/** A published block with products of the catalogue. */
export const publishedProducts = (type: string, ids: string[], more = {}): Publication => ({
  name: 'Vitrine da semana',
  position: 'contenttop1',
  component: {
    _id: `${type}-${ids.length}`,
    type,
    children: ids.map((productId) => ({ type: 'zemba-product', productId })),
    ...more,
  },
})

export const phones = ['1291000', '1291001', '1291002', '1291100', '1291101']
