/*
 * Lists the vehicles that a part fits as one flat sequence, in which each make is followed by its
 * own models, so the order alone tells which make a model belongs to.
 */
import { groupBy } from '../../catalogue/groupBy'
import type { Product } from '../../catalogue/products'
import { codesFitting, vehicles, type Vehicle } from '../../catalogue/vehicles'

/** The vehicles that a part fits: each make with its models and their years. */
export function compatibleVehicles(product: Product) {
  const codes = codesFitting(product)
  const fitting = vehicles.filter(({ fipeCode = '' }) => codes.includes(fipeCode))
  return groupBy(fitting, ({ brandName }) => brandName).flatMap(([maker, own]) => [
    { type: 'brand', content: maker },
    ...groupBy(own, ({ model }) => model).map(([model, years]) => ({
      type: 'model',
      content: `${model} (${yearsOf(years)})`,
    })),
  ])
}

/**
 * Only the first and last year are shown: 2015, 2018 and 2016 become "2015 a 2018", and a single
 * year appears twice.
 */
function yearsOf(alike: Vehicle[]) {
  const years = alike.map(({ yearValue }) => Number(yearValue))
  return `${Math.min(...years)} a ${Math.max(...years)}`
}
