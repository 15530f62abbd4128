import { formatProductPriceNumber, removeAccentsFromString } from '../formats'
import type { TrackedProduct } from './trackedScreen'

type Value = string | number | null | undefined

/** Query parameters that tell where in the app a product was pressed; empty ones and 0 stay out. */
export const pfmParams = (carac?: Value, index?: Value, page?: Value, pos?: Value, type?: Value) =>
  Object.entries({ carac, index, page, pos, type })
    .filter(([, value]) => value)
    .map(([name, value]) => `pfm_${name}=${value}`)

export const getPfmParamsDailyOffer = (position: number) => [
  ...pfmParams('Tessik', position + 1, 'Oferta do Dia', undefined, 'Vitrine'),
  'hl=lower',
]

/** A product as page analytics takes it. */
export const adobeProductParam = (product: TrackedProduct) =>
  `;${product.prodId};;;;eVar25=${product.name}|eVar80=${formatProductPriceNumber(product)}`

/** A label as a word for the name of an action: "Cama e Mesa" becomes "cama_e_mesa". */
export const formatStringToActionEvent = (text: string) =>
  removeAccentsFromString(text).replaceAll(' ', '_').toLowerCase()
