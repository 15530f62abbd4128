import { BrandManager } from '../../core/brand'
import { NativeBridge } from '../../core/shell'
import { brandPrefix, screenPlatform } from '../../core/tracking'

/** Tells analytics that a page of the account has loaded. */
export const trackPageLoad = (page: string, fields: Record<string, unknown>) =>
  NativeBridge.Analytics.trackADBState('page:load', {
    '&&pageName': `${brandPrefix(BrandManager.brand)}MinhaConta:${page}`,
    tipoPagina: 'PainelDeControle',
    plataforma: screenPlatform,
    ...fields,
  })

/** A text without the marks of its look, and with a point for each comma; null where there is none. */
export const removeSpecialCharsBFF = (text: string | null | undefined) =>
  text ? text.replace(/[~*|]/g, '').replaceAll(',', '.') : null
