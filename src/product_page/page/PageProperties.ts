import type { ScreenConfigs, ScreenProperties } from '../../core/config'
import type { ShellSettings } from '../config/shellSettings'
import type { VisitContext } from '../store/session/cookies'
import { stackOf } from '../store/navigation'
import type { Routes } from './routes'

/** The properties that the shell passes to a product page. */
export type PageProperties = Pick<ScreenProperties, 'deepLink'> & {
  /** Whether the page draws a header bar of its own. */
  readonly header?: boolean
  readonly configs: ScreenConfigs & ShellSettings
  /** The product's id. */
  readonly id?: string
  readonly sellerId?: string
  /** The screen to open first. The link that opened the page may name another. */
  readonly routeName?: string
  readonly context?: VisitContext | null
}

/** The page's initial navigation stack: the requested screen, with all of the shell's properties. */
export function firstStack(properties: PageProperties, routes: Routes) {
  const query = properties.deepLink?.queryParams ?? undefined
  const names = [query?.routeName, properties.routeName]
  const name = names.find((one) => one && Object.hasOwn(routes, one)) ?? 'produto'
  return stackOf(name, { ...properties, query })
}
