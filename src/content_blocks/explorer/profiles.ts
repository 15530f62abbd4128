import type { ComponentData } from '../../core/api'

/** Something that customers may care for, with the categories that serve it as "229187,228740". */
export type Profile = { name: string; ids: string }

/** The profiles that editors offer: six places, some of which may stay empty. */
export const profilesOf = (component: ComponentData): Profile[] =>
  [1, 2, 3, 4, 5, 6].map((place) => ({
    name: textOf(component[`clusterName${place}`]),
    ids: textOf(component[`clusterIds${place}`]),
  }))

const textOf = (value: unknown) => (typeof value === 'string' ? value.trim() : '')

export const isSame = (one: Profile, other: Profile) => one.name === other.name && one.ids === other.ids

/** The chosen profiles after a press on one of those offered, in the order in which they are offered. */
export const afterPress = (pressed: Profile, chosen: Profile[], offered: Profile[]) =>
  offered.filter((one) => chosen.some((other) => isSame(one, other)) !== isSame(one, pressed))

/** The choice as the device kept it; none where nothing readable was kept. */
export function readChoice(kept: string | undefined): Profile[] {
  try {
    const choice: unknown = JSON.parse(kept || '[]')
    return Array.isArray(choice)
      ? choice.filter((one: Partial<Profile> | null): one is Profile => typeof one?.ids === 'string')
      : []
  } catch {
    return []
  }
}

export const categoriesOf = (profiles: Profile[]) =>
  profiles.flatMap(({ ids }) => ids.split(',').map((id) => id.trim())).filter(Boolean)
