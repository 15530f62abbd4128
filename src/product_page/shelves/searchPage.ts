import { address } from '../../platform/address'

/** The search for a term on the brand's site, whose addresses have hyphens for spaces. */
export const searchPage = (domain: string, term = '') =>
  `https://${domain}/busca/` + address`${term.replaceAll(' ', '-')}`
