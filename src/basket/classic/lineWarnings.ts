import type { CartLine, FreightWarning } from '../store/records'

const lists = ({ products = [] }: FreightWarning, { productSku }: CartLine) =>
  products.some(({ sku }) => sku === productSku)
const find = (warnings: FreightWarning[], wanted: string) => warnings.find(({ code }) => code === wanted)

function cannotBeDelivered(line: CartLine, warnings: FreightWarning[]) {
  const warning = find(warnings, 'CANT_DELIVER_SOME_PRODUCTS')
  return warning !== undefined && lists(warning, line)
}

/** A warning that lists no products applies to every line. */
function waitsAtPostOffice(line: CartLine, warnings: FreightWarning[]) {
  const warning = find(warnings, 'DELIVER_AT_CORREIOS')
  return warning !== undefined && (!warning.products?.length || lists(warning, line))
}

/** The codes of a line's delivery warnings, in the order in which they show. */
export const warningsOf = (line: CartLine, warnings: FreightWarning[] = []) => [
  ...(cannotBeDelivered(line, warnings) ? ['CANT_DELIVER'] : []),
  ...(waitsAtPostOffice(line, warnings) ? ['DELIVER_AT_CORREIOS'] : []),
]
