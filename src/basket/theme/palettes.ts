/*
 * Holds the colours, fonts and button shapes of the basket by brand, as plain data. Values that
 * brands can share stand in the defaults, and a brand's palette supplies the rest and may override
 * a default. The types tie the two together, so a key added to or removed from the defaults
 * changes what the compiler asks of the palettes.
 */
import type { BrandKey } from '../../core/brand'
import type { BasketTheme } from './BasketTheme'

/**
 * `satisfies` checks the values but keeps the exact set of keys, which `Palette` reads with
 * `keyof`. Annotated as `Partial<BasketTheme>` instead, it would seem to hold every key, and no
 * palette would have to give anything.
 */
export const defaultBasketTheme = {
  brandColor: 'pink',
  textTransform: 'capitalize',
  backgroundColor: '#f1f1f1',
  input: { borderBottom: { default: 'gray', focus: '#417505', error: '#D50000' } },
  removeButton: { color: '#E3E3E3', backgroundColor: '#000000' },
  favoriteButton: { color: '#000000', backgroundColor: '#E3E3E3' },
  brandButton: { spinnerColor: '#fff' },
} satisfies Partial<BasketTheme>

/**
 * Keys with a default become optional here. So `teka` may leave out `textTransform`, while `ovra`
 * sets it to lowercase.
 */
type Palette = Omit<BasketTheme, keyof typeof defaultBasketTheme> & Partial<BasketTheme>

/**
 * Exported by itself with its narrow type, in which `conditionsTag` is known to be present. Read
 * through `palettes`, the same object is just a `Palette`.
 */
export const vrunBasketTheme = {
  brand: 'vrun',
  brandColor: '#470596',
  brandColorIvu: '#E60115',
  darkerBrandColor: '#3b047d',
  statusBarColor: '#470596',
  fontFamily: 'Lato',
  button: { radius: 3, backgroundColor: '#99E202' },
  removeButton: { color: '#E3E3E3', backgroundColor: '#e42020' },
  favoriteButton: { color: '#E3E3E3', backgroundColor: '#470596' },
  tessikModal: { backgroundColor: '#ff594a', closeButtonColor: '#fff' },
  conditionsTag: { NEW: '#D81B60', USED: '#8FCB5D', REWRAPPED: '#E86898', INTERNATIONAL: '#7D99E3' },
} satisfies Palette

/**
 * The `Record` makes the compiler demand a palette for each `BrandKey`.
 */
export const palettes: Record<BrandKey, Palette> = {
  ovra: {
    brand: 'ovra',
    brandColor: '#e60014',
    brandColorIvu: '#E60115',
    darkerBrandColor: '#d2000e',
    statusBarColor: '#e60014',
    fontFamily: 'Lato',
    textTransform: 'lowercase',
    button: { radius: 4, backgroundColor: '#e60014' },
    removeButton: { color: '#E3E3E3', backgroundColor: '#e42020' },
    favoriteButton: { color: '#EB0010', backgroundColor: '#E3E3E3' },
    tessikModal: { backgroundColor: '#ff594a', closeButtonColor: '#fff' },
  },
  teka: {
    brand: 'teka',
    brandColor: '#00adef',
    brandColorIvu: '#0433ff',
    darkerBrandColor: '#009bd6',
    statusBarColor: '#0433ff',
    fontFamily: 'Hind',
    button: { radius: 5, backgroundColor: '#40cd28' },
    removeButton: { color: '#E3E3E3', backgroundColor: '#FF2F3D' },
    favoriteButton: { color: '#fff', backgroundColor: '#1DAEEC' },
    tessikModal: { backgroundColor: '#fff', closeButtonColor: '#666' },
  },
  pilo: {
    brand: 'pilo',
    brandColor: '#FF6914',
    brandColorIvu: '#ff6914',
    darkerBrandColor: '#fa5a00',
    statusBarColor: '#FF6914',
    fontFamily: 'Roboto',
    button: { radius: 1, backgroundColor: '#FF6914' },
    removeButton: { color: '#E3E3E3', backgroundColor: '#EB0010' },
    favoriteButton: { color: '#fff', backgroundColor: 'rgb(120, 30, 210)' },
    tessikModal: { backgroundColor: '#fff', closeButtonColor: '#666' },
  },
  vrun: vrunBasketTheme,
}
