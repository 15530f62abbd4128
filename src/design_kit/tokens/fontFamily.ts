import type { ByBrand } from './byBrand'

/** The brands' fonts on web pages; on the phone the kit writes in the system's own. */
export const fontFamily: ByBrand = {
  ovra: 'Helvetica, Arial, sans-serif',
  teka: 'Hind Madurai, sans-serif',
  pilo: 'Roboto, sans-serif',
  vrun: 'Helvetica, Arial, sans-serif',
}
