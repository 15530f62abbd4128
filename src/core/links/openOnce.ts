import { BrandManager } from '../brand'
import { gate } from '../timing'
import type { ExtraParams } from './extraParams'
import { openDeeplink } from './openDeeplink'
import { openNavigationDeeplink, type LinkSettings } from './openNavigationDeeplink'
import { openProductPage } from './productLinks'
import { tellCampaign } from './tellCampaign'

/** The screen or block that was pressed: one object for as long as it shows. */
export type Opener = object

/** Where a press leads: to a product, to a page of the store, to a link that opens as it is, or a way of its own. */
export type Target =
  | { product: string; parameters?: readonly string[] | null; brand?: string }
  | { link: string }
  | { deeplink: string; parameters?: readonly string[] | null }
  | { leave: () => void }

const gates = new WeakMap<Opener, () => boolean>()

/** Throttles each opener to one press a second. */
function mayOpen(opener: Opener) {
  const pass = gates.get(opener) ?? gate()
  gates.set(opener, pass)
  return pass()
}

/**
 * Opens what a press leads to, after telling the shell of its campaign. Each opener is throttled to one press a second,
 * independently of the others.
 */
export function openOnce(
  opener: Opener,
  target: Target | undefined,
  settings?: LinkSettings,
  marks?: ExtraParams,
  flag?: boolean,
) {
  if (target && !mayOpen(opener)) return
  tellCampaign(marks, flag)
  if (target) open(target, settings)
}

function open(target: Target, settings?: LinkSettings) {
  if ('product' in target)
    void openProductPage(target.brand || BrandManager.brand, target.product, target.parameters)
  else if ('link' in target) void openNavigationDeeplink(settings, target.link)
  else if ('deeplink' in target) void openDeeplink(target.deeplink, target.parameters)
  else target.leave()
}
