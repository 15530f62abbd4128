import { daysToLaunch } from '../catalogue/traits'
import type { World } from '../world'
import { isSoldOut, type BasketLine } from './basketLines'

/** The launch date of a line's product, if that is still to come. */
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

/** How a delivery mentions products before their launch, depending on whether it holds others too. */
export function presaleOf(lines: BasketLine[], world: World) {
  const launches = lines.filter((line) => !isSoldOut(line)).map((line) => launchOf(line, world))
  const [launchingDate] = launches.filter(Boolean)
  if (!launchingDate) return { tags: [], added: '' }
  if (launches.includes(undefined)) return { tags: ['PRESALE'], added: ' (exceto pré-venda)', launchingDate }
  const added = launches.length === 1 ? ` após ${launchingDate}` : ' após o lançamento'
  return { tags: ['PRESALE_ONLY'], added, launchingDate }
}
