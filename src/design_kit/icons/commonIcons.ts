/*
 * Maps two icon names to drawings, each made of one Material Design path.
 */
import { mdiCheck, mdiWifiAlert } from '@mdi/js'
import type { Drawing } from './findIcon'

const icon = (d: string): Drawing => ({ paths: [{ d }] })

export const commonIcons: Record<string, Drawing> = {
  'icon-check': icon(mdiCheck),
  'icon-error-connection': icon(mdiWifiAlert),
}
