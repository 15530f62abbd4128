import { daysToLaunch } from '../catalogue/traits'
import type { World } from '../world'
import { isSoldOut, type BasketLine } from './basketLines'

/** The day on which a line's product comes out, where it is still to come. */
export function launchOf({ product }: BasketLine, world: World) {
  const days = daysToLaunch(product)
  if (!days) return undefined
  return world
    .time(days * 24)
    .toISOString()
    .slice(0, 10)
    .split('-')
    .toReversed()
    .join('/')
}

/** How a delivery tells of products that are still to come, beside others or alone. */
export function presaleOf(lines: BasketLine[], world: World) {
  const launches = lines.filter((line) => !isSoldOut(line)).map((line) => launchOf(line, world))
  const [launchingDate] = launches.filter(Boolean)
  if (!launchingDate) return { tags: [], added: '' }
  if (launches.includes(undefined)) return { tags: ['PRESALE'], added: ' (exceto pré-venda)', launchingDate }
  const added = launches.length === 1 ? ` após ${launchingDate}` : ' após o lançamento'
  return { tags: ['PRESALE_ONLY'], added, launchingDate }
}
