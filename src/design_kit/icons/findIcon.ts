import type { BrandKey } from '../../core/brand'
import { brandIcons } from './brandIcons'
import { commonIcons } from './commonIcons'

/** A vector picture: its view box, and its shapes with the colours that they keep when no fill is asked for. */
export type Drawing = { box?: string; paths: Shape[] }
export type Shape = { d: string; color?: string; rule?: 'evenodd' }

/** The brand's own drawing of an icon, else the one that all brands share. */
export function findIcon(brand: BrandKey, name = ''): Drawing | undefined {
  const key = name.toLowerCase()
  return own(brandIcons[brand], key) ?? (brandIcons[brand] && own(commonIcons, key))
}

const own = (icons: Record<string, Drawing> | undefined, name: string) =>
  icons && Object.hasOwn(icons, name) ? icons[name] : undefined
