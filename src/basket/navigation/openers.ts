/*
 * Opens deep links, either given whole or built from a brand or a template. All openers end in
 * openDeepLink, which drops quick repeats and logs a link that can't be opened.
 */
import { logFailure, withoutIds } from '../../core/failures'
import { gate } from '../../core/timing'
import { encodeValue } from '../../platform/address'
import { canOpenLink, openLink } from '../../platform/links'
import { osName } from '../../platform/os'

/**
 * Only the latest link has a gate. Another link gets a new one and opens at once, so pressing A, B
 * and A within a second opens all three.
 */
let latest = { link: '', mayOpen: gate() }
/** Whether this link was opened within the last second. */
function isSecondPress(link: string) {
  if (link !== latest.link) latest = { link, mayOpen: gate() }
  return !latest.mayOpen()
}

/** Opens a link if the phone can. Repeated presses count once, and failures are only logged. */
export async function openDeepLink(link: string) {
  // Tested before the first await, so a second press is dropped even while the phone is still
  // being asked about the first.
  if (isSecondPress(link)) return
  try {
    if (await canOpenLink(link)) await openLink(link)
    else console.warn(`Can't handle url: ${withoutIds(link)}`)
  } catch (failure) {
    logFailure('An error occurred', failure)
  }
}

/**
 * The values by placeholder name. fill hands them to replace through a function, because a plain
 * string with "$&" in it would be read as a pattern.
 */
type Values = Record<string, string | number>
/** Replaces each "${name}" with its value. */
const fill = (template: string, values: Values) =>
  Object.entries(values).reduce(
    (link, [name, value]) => link.replace('${' + name + '}', () => encodeValue(value)),
    template,
  )

export const openProductPage = (brand: string, productId: string) =>
  void openDeepLink(`${brand}://produto/${encodeValue(productId)}`)
export const openHomePage = (brand: string) => void openDeepLink(`${brand}://home`)
export const openThankYouPage = (template: string, orderId: string) =>
  openDeepLink(fill(template, { orderId, utm_source: osName === 'ios' ? 'app-ios' : 'app-android' }))
export const openStorePage = (template: string, storeId: string | number, sellerId: string | number) =>
  openDeepLink(fill(template, { storeId, sellerId }))
export const openDefaultKelmStorePage = openDeepLink
export const openStoreListPage = openDeepLink
