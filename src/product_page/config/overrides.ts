import merge from 'deepmerge'
import type { ProductConfiguration } from './productConfiguration'
import { isEmpty } from './records'
import { isEnabled } from './isEnabled'

type Settings = Readonly<Record<string, unknown>>

/** The settings merged with the host's own. A list from the host replaces the whole list. */
export const overrideConfiguration = <Base extends Settings>(
  base = {} as Base,
  override?: Settings | null,
) =>
  !override || isEmpty(override)
    ? base
    : (merge(base, override, { arrayMerge: (_before, after: unknown[]) => after }) as Base)

export const overrideIds = (ids: readonly string[] = [], extraIds?: readonly string[]) =>
  extraIds?.length ? [...ids, ...extraIds] : ids

export const isFeatureEnabled = ({ feature }: ProductConfiguration, name: string) => isEnabled(feature[name])
