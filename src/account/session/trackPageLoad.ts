import { BrandManager } from '../../core/brand'
import { NativeBridge } from '../../core/shell'
import { brandPrefix, screenPlatform } from '../../core/tracking'

/** Reports to analytics that a page of the account has loaded. */
export const trackPageLoad = (page: string, fields: Record<string, unknown>) =>
  NativeBridge.Analytics.trackADBState('page:load', {
    '&&pageName': `${brandPrefix(BrandManager.brand)}MinhaConta:${page}`,
    tipoPagina: 'PainelDeControle',
    plataforma: screenPlatform,
    ...fields,
  })

/** Removes the formatting marks from a text, and replaces commas by points; null if there is no text. */
export const removeSpecialCharsBFF = (text: string | null | undefined) =>
  text ? text.replace(/[~*|]/g, '').replaceAll(',', '.') : null
