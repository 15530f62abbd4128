import type { Id } from '../../core/answers'
import type { Replacement, Variation } from './AfterSalesRecord'
import type { ChosenProducts } from './AfterSalesState'

/** How many units of a SKU are chosen. */
export const unitsOf = ({ products }: ChosenProducts, skuId: Id) =>
  (Object.hasOwn(products, skuId) && products[skuId]?.quantity) || 0

/** Adds a unit, if one is still wanted and in stock. */
export function addUnit(chosen: ChosenProducts, variation: Variation, option: Replacement, wanted = 0) {
  const units = unitsOf(chosen, option.skuId)
  const isFull = chosen.totalQuantity >= wanted || units >= (option.stock ?? Infinity)
  return isFull ? chosen : withUnits(chosen, variation, option, units + 1)
}

/** Removes a unit, and the product with its last one. */
export function removeUnit(chosen: ChosenProducts, variation: Variation, option: Replacement) {
  const units = unitsOf(chosen, option.skuId)
  return units ? withUnits(chosen, variation, option, units - 1) : chosen
}

function withUnits(chosen: ChosenProducts, variation: Variation, option: Replacement, quantity: number) {
  const { [option.skuId]: _replaced, ...others } = chosen.products
  const product = { ...option, quantity, moreInformation: informationOf(variation) }
  return {
    products: quantity ? { ...chosen.products, [option.skuId]: product } : others,
    totalQuantity: chosen.totalQuantity + quantity - unitsOf(chosen, option.skuId),
  }
}

/** Leaves out the voltage, which the product's label already contains. */
const informationOf = ({ label = '', value = '' }: Variation) =>
  label.toLowerCase().includes('voltagem') ? '' : value
