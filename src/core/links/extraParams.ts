import { removeEmptyAttributes } from '../formats'

type Marks = Partial<Record<'crmKey' | 'crmkey' | 'chave' | 'opn' | 'epar', string | null>>
export type ExtraParams = { chave?: string; opn?: string; epar?: string }

/** What a published item or a product tells of the campaign it belongs to; none when it tells nothing. */
export function extraParams(item: object | null | undefined): ExtraParams | undefined {
  const { crmKey, crmkey, chave, opn, epar }: Marks = item ?? {}
  const marks = removeEmptyAttributes({ chave: chave || crmkey || crmKey, opn, epar }) as ExtraParams
  return Object.keys(marks).length ? marks : undefined
}
