import type { BrandKey } from '../../src/core/brand'
import { screenNames, screens } from './screens'

/** The screen that a deep link of the brand opens, with its properties; undefined if it leads out of the app. */
export function screenOf(link: string, brand: BrandKey) {
  const [scheme, address = ''] = link.split(/:\/\/(.*)/s)
  const [path = '', query = ''] = address.split(/\?(.*)/s)
  const [first = '', rest = ''] = path.split(/\/(.*)/s)
  const screen = screenNames(brand).find((name) => screens[name]?.links?.[first])
  if (scheme !== brand || !screen) return undefined
  const queryParams = Object.fromEntries(new URLSearchParams(query))
  const pathSegments = rest.split('/').filter(Boolean)
  const lastPathSegment = pathSegments.at(-1)
  const deepLink = { path, url: link, query, queryParams, pathSegments, lastPathSegment }
  return { screen, props: { ...screens[screen]?.links?.[first]?.(rest, query), deepLink } }
}

/** The properties of a screen that is opened by its name alone. */
export function firstVisit(screen: string, brand: BrandKey) {
  const link = screens[screen]?.firstVisit?.()
  return link ? screenOf(`${brand}://${link}`, brand)?.props : undefined
}
