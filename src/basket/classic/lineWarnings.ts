import type { CartLine, FreightWarning } from '../store/records'

const lists = ({ products = [] }: FreightWarning, { productSku }: CartLine) =>
  products.some(({ sku }) => sku === productSku)
const find = (warnings: FreightWarning[], wanted: string) => warnings.find(({ code }) => code === wanted)

export function checkIfIsCantDeliver(line: CartLine, warnings: FreightWarning[]) {
  const warning = find(warnings, 'CANT_DELIVER_SOME_PRODUCTS')
  return warning !== undefined && lists(warning, line)
}

/** A warning without products is for every line. */
export function checkIfIsDeliverAtCorreios(line: CartLine, warnings: FreightWarning[]) {
  const warning = find(warnings, 'DELIVER_AT_CORREIOS')
  return warning !== undefined && (!warning.products?.length || lists(warning, line))
}

export const LINE_WARNING_FILTERS = [
  { filterFunction: checkIfIsCantDeliver, code: 'CANT_DELIVER' },
  { filterFunction: checkIfIsDeliverAtCorreios, code: 'DELIVER_AT_CORREIOS' },
] as const
