import merge from 'deepmerge'
import { pageAt } from '../../backends/pages'
import { brandNames, type BrandKey } from '../../src/core/brand'
import type { ScreenProperties } from '../../src/core/config'
import { remoteConfigs } from './remoteConfigs'
import { screens } from './screens'

type Opening = {
  brand: BrandKey
  screen: string
  backEnds: string
  userId?: string
  props?: object
  copy?: number
}

/** What the shell hands a screen when it opens it, for the given copy of those that are open; `props` are merged into it. */
export function screenProperties({ brand, screen, backEnds, userId, props = {}, copy = 1 }: Opening) {
  const configs = {
    module_name: screen,
    brand,
    brand_name: brandNames[brand],
    screen_id: `${screen}-${copy}`,
    env: 'integrated',
    userId,
    ...screens[screen]?.settings?.(backEnds, brand),
  }
  const properties = {
    configs,
    remoteConfigs: remoteConfigs(brand, backEnds),
    deepLink: { queryParams: {} },
  }
  // A given list takes the place of the shell's own, as any other value does.
  const merged = merge(properties, props, { arrayMerge: (_own, given: unknown[]) => given })
  return { ...resolvedPage(props), ...merged } as ScreenProperties
}

/** The shell finds out what lies at a path of the site before it opens a screen for it. */
function resolvedPage({ slugURL }: { slugURL?: string }) {
  const slug = slugURL && pageAt(slugURL)
  return slug ? { slug } : {}
}
