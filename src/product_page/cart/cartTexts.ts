/**
 * Turns the cart's data into texts and figures to show, with a fallback for what is missing. Line
 * messages are matched by a strictly equal line id, so the text '3' doesn't find the number 3. The
 * freight figures come from the last option in the cart.
 */
type LineId = string | number
type FreightOption = {
  readonly formattedTotalPrice?: string
  readonly price?: number
  readonly eta?: { readonly businessDays?: number }
}
type Warning = { readonly lineId?: LineId; readonly message?: string; readonly availableQuantity?: number }
type Cart = {
  readonly warnings?: readonly Warning[]
  readonly freight?: { readonly options?: readonly FreightOption[] }
}
type CartState = { readonly error?: { readonly message?: string; readonly lineId?: LineId } }

/** The warning that fewer units are available than the cart line asks for. */
export function getCartLineWarning({ warnings = [] }: Cart = {}, lineId: LineId = 0) {
  // Takes the line's first warning; later ones for the same line aren't looked at.
  const warning = warnings.find((one) => one.lineId === lineId)
  return warning?.message === 'LOW_AVAILABLE_QUANTITY'
    ? `Restam apenas ${warning.availableQuantity} unidade(s)`
    : null
}

export const getCartLineError = ({ error }: CartState = {}, lineId: LineId = 0) =>
  (error?.lineId === lineId && error.message) || null

/**
 * at(-1) gives undefined for an empty list, which leads to the fallbacks below.
 */
const lastOption = (cart?: Cart) => cart?.freight?.options?.at(-1)
export const getCartTotalWithFreight = (cart?: Cart) => lastOption(cart)?.formattedTotalPrice ?? 'R$ 0,00'
export const getFreightBusinessDays = (cart?: Cart) => lastOption(cart)?.eta?.businessDays ?? '00'
export const getFreightPrice = (cart?: Cart) => lastOption(cart)?.price ?? 'R$ 0,00'
