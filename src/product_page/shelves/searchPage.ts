import { address } from '../../platform/address'

/** The search for a term on the brand's site, which writes terms with hyphens. */
export const searchPage = (domain: string, term = '') =>
  `https://${domain}/busca/` + address`${term.replaceAll(' ', '-')}`
