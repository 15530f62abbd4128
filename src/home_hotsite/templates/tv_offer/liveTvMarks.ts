import { readQuery } from '../../../platform/address'

/** The settings that name the television programme's campaign. */
export type LiveTvSettings = {
  liveTVOpn?: string
  liveTVEpar?: string
  liveTVUtmParams?: string
  [setting: string]: unknown
}

const campaign =
  'utm_medium=qovinatel&utm_source=00&utm_campaign=marca:pilo;midia:qovinatel;formato:00;subformato:00;idcampanha:qo_vi_na_tel_do_app'

/** How sales on television are attributed; not at all for a screen without settings. */
export function liveTvMarks(settings: LiveTvSettings | undefined) {
  if (!settings) return { link: [], shell: [] }
  const opn = settings.liveTVOpn || 'QOVINATEL'
  const epar = settings.liveTVEpar || 'ev_00_00_00_app'
  const utm = settings.liveTVUtmParams || campaign
  const values = new Map(readQuery(`?${utm}`))
  return {
    /** The parameters of a link to a product's page. */
    link: [`opn=${opn}`, `epar=${epar}`, ...utm.split('&')],
    /** What the shell is told before a product goes into the cart. */
    shell: [
      [{ opn }, true],
      [{ epar }, false],
      ...['utm_campaign', 'utm_source', 'utm_medium', 'utm_content'].map(
        (name) => [{ [name]: values.get(name) }, true] as const,
      ),
    ] as (readonly [Record<string, string | undefined>, boolean])[],
  }
}
