import { storage } from '../../platform/storage'
import { orElse } from '../failures'
import { callShell } from '../shell'
import type { ComponentData } from './publishedContent'

/** A block as the content renderer takes it: what was published lies under `content.children`. */
type Block = { type?: string; content?: { children?: ComponentData } }

/** The coupon that greets customers the first time they open the app. */
export const FirstLaunchService = {
  /**
   * Only on the first launch, and once. `ofCard` is the code of a card on the page, which may stay after the dialog has
   * shown the same coupon.
   */
  canShowFirstLaunchCoupon: (ofCard?: string) =>
    orElse('canShowFirstLaunchCoupon error - ', false, async () => {
      const { enabled } = globalThis.configManager.getConfigByPath('firstLaunchCoupon')
      if (!enabled || !(await callShell('Navigation', 'isFirstLaunch'))) return false
      const shown = await storage.read('FIRST_LAUNCH_COUPON_SHOWED')
      return !shown || shown === ofCard
    }),

  /** Whether a component is this coupon; `marker` is the path of the field that says so. */
  isFirstLaunchCoupon: (component: { type?: string } | null | undefined, marker = ['isFirstLaunch']) =>
    component?.type?.toLowerCase() === 'cross-cupom' && valueAt(component, marker) === 'sim',

  getFirstLaunchCoupon(blocks: (Block | null | undefined)[] = []) {
    const marker = ['content', 'children', 'isFirstLaunch']
    return (
      blocks.find((block) => FirstLaunchService.isFirstLaunchCoupon(block, marker))?.content?.children ?? null
    )
  },
}

const valueAt = (record: unknown, path: string[]) =>
  path.reduce((value, key) => (value as Record<string, unknown> | undefined)?.[key], record)
