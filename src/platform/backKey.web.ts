/*
 * Leaves the back key to the preview's phone, whose subscription is returned.
 */
import type { Subscription } from './shell'

export function onBackKey(handler: () => boolean): Subscription {
  return window.shell.onBackKey(handler)
}
