import type { PageEntry } from '../../content_engine'
import { withoutHoles } from '../../platform/withoutHoles'
import { orElse } from '../../core/failures'
import { customerRecord } from '../../core/session'
import { inTime } from '../../core/timing'
import { storage } from '../../platform/storage'
import type { HomeList } from './homeStore'

type Kept = { date: string; content: PageEntry[] }

const keyOf = (list: HomeList) => `FLEX_TESSIK_${list}_CACHE`

export const elapsedDays = (date: string | Date) => (Date.now() - new Date(date).valueOf()) / 86_400_000

/**
 * The customer whom the cached recommendations of the second list were made for. The value is the date of that cache
 * entry.
 */
const choice = customerRecord<string>('FLEX_TESSIK_2_CHOICE')

/** Models of what the recommendation vendor chooses for a customer. */
const chosen = new Set<string | undefined>(['recommendation', 'last-viewed'])
export const withoutChosen = (entries: PageEntry[]) => entries.filter((entry) => !chosen.has(entry?.type))

/** The cached copy of a list, unless it has expired; without what was recommended to another customer. */
export const readHomeCache = (list: HomeList, expirationDays: number) =>
  orElse(`Erro ao obter ${keyOf(list)}: `, undefined, async () => {
    const text = await storage.read(keyOf(list))
    if (!text) return undefined
    const { date, content } = withoutHoles(JSON.parse(text) as Partial<Kept>)
    if (!date || !Array.isArray(content) || elapsedDays(date) >= expirationDays) return undefined
    const isOurs = list === 1 || (await inTime(choice.read(), undefined, 1000)) === date
    return isOurs ? content : withoutChosen(content)
  })

export const saveHomeCache = (list: HomeList, content: PageEntry[]) =>
  orElse(`Erro ao salvar ${keyOf(list)}: `, undefined, async () => {
    const date = new Date().toISOString()
    await Promise.all([
      storage.write(keyOf(list), JSON.stringify({ date, content })),
      list === 2 && choice.write(date),
    ])
  })
