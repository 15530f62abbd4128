import type { HomeConfigs } from './homeStore'

const features = ['lastOrder', 'cart', 'topFavorites', 'qarvAds', 'netPromoterScore', 'accountBadge'] as const
export type HomeFeature = (typeof features)[number]

/** The parts of the home that its settings switch on: all of them where they name none. */
export function homeFeatures({ enabled_features: enabled }: HomeConfigs): ReadonlySet<HomeFeature> {
  const names = typeof enabled === 'string' ? enabled.split(',') : enabled
  return new Set(Array.isArray(names) ? features.filter((name) => names.includes(name)) : features)
}
