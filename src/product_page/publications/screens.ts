import type { PageLocation } from '../product/visit'

type Route = {
  readonly routeName?: string
  readonly params?: { readonly id?: string; readonly path?: string }
}
type Place = { navigation?: { readonly state?: Route }; location?: PageLocation }

/** The page composition that belongs to the current screen. */
export function getRouteId<Id>(
  { navigation, location }: Place,
  routes: Readonly<Partial<Record<string, Id>>>,
) {
  const { routeName, params } = navigation?.state ?? {}
  if (!params) return routes[location?.pathname ?? '']
  return routes[routeName === 'produto' ? `/produto/${params.id}` : (params.path ?? '')]
}

type Positions = Readonly<Partial<Record<string, unknown>>>
/** A component's aspect ratio at a position, which the configuration nests under these three keys. */
export const getComponentAspectRatio = (
  { type = '' }: { type?: string },
  { positions }: { positions?: Positions },
  ...keys: [string, string, string]
) => [type, ...keys].reduce<unknown>((level, key) => (level as Positions | undefined)?.[key], positions)
