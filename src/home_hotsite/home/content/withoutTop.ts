import type { PageEntry } from '../../../content_engine'
import type { HomeConfigs } from '../homeStore'

/** The second list holds neither offers nor, unless the settings allow their position, blocks made for the top. */
export function withoutTop(configs: HomeConfigs, entries: PageEntry[]) {
  const { home_critical_positions: critical } = configs
  return entries.filter((entry) => {
    if (!entry || entry.type === 'offers') return false
    const position = entry.position ?? ''
    return (critical && !critical.includes(position)) || !position.includes('top')
  })
}
