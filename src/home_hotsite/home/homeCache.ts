import type { PageEntry } from '../../content_engine'
import { withoutHoles } from '../../platform/withoutHoles'
import { orElse } from '../../core/failures'
import { storage } from '../../platform/storage'
import type { HomeList } from './homeStore'

type Kept = { date: string; content: PageEntry[] }

const keyOf = (list: HomeList) => `FLEX_TESSIK_${list}_CACHE`

export const elapsedDays = (date: string | Date) => (Date.now() - new Date(date).valueOf()) / 86_400_000

/** What the device keeps of a list, unless that is too old. */
export const readHomeCache = (list: HomeList, expirationDays: number) =>
  orElse(`Erro ao obter ${keyOf(list)}: `, undefined, async () => {
    const text = await storage.read(keyOf(list))
    if (!text) return undefined
    const { date, content } = withoutHoles(JSON.parse(text) as Partial<Kept>)
    return date && Array.isArray(content) && elapsedDays(date) < expirationDays ? content : undefined
  })

export const saveHomeCache = (list: HomeList, content: PageEntry[]) =>
  orElse(`Erro ao salvar ${keyOf(list)}: `, undefined, () =>
    storage.write(keyOf(list), JSON.stringify({ date: new Date().toISOString(), content })),
  )
