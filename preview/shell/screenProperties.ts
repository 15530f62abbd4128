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

/** The properties that the shell passes to a screen, merged with `props`. `copy` numbers screens of the same name. */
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
  // Lists are replaced, not concatenated.
  const merged = merge(properties, props, { arrayMerge: (_own, given: unknown[]) => given })
  return { ...resolvedPage(props), ...merged } as ScreenProperties
}

/** The shell resolves a path of the site before it opens a screen for it. */
function resolvedPage({ slugURL }: { slugURL?: string }) {
  const slug = slugURL && pageAt(slugURL)
  return slug ? { slug } : {}
}
