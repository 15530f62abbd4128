/*
 * Builds the older release's tokens by copying the current ones and replacing single entries. The
 * current release's records are shared with the rest of the kit, so each level that changes is
 * spread into a new object instead of being written to. The typeof annotations hold every token to
 * the shape of its current counterpart, which lets the older release stand in for it.
 */
import type { BrandKey } from '../core/brand'
import { currentRelease, fontFamily as currentFamily } from '../design_kit'

const { color: palette, condition: conditions, elevation: shadows, fontSize: sizes } = currentRelease

/**
 * Stands apart from the palette because its medium shades also serve as the ripple colours.
 */
const warning = {
  light: { ovra: '#fbeec1', teka: '#ffecb3', pilo: '#ffecb3', vrun: '#f5e9c2' },
  medium: { ovra: '#F2C832', teka: '#ffc107', pilo: '#ffc400', vrun: '#fdcc03' },
}
/**
 * Also used for the loading colours, so a change here recolours the spinners too.
 */
const primary = { ovra: '#e60014', teka: '#00adef', pilo: '#ff6914', vrun: '#470596' }

/** The older palette, which has no colours of its own for touches and spinners. */
export const color: typeof palette = {
  ...palette,
  primary,
  secondary: { ovra: '#ffeb3b', teka: '#ffcb05', pilo: '#781ED2', vrun: '#fcee45' },
  ripple: warning.medium,
  loading: primary,
  error: {
    light: { ovra: '#FFEBEE', teka: '#f8bbd0', pilo: '#FFCDD2', vrun: '#edc7d6' },
    medium: { ovra: '#e60014', teka: '#FF2B4E', pilo: '#e60014', vrun: '#d81966' },
  },
  success: {
    light: { ovra: '#DCEDC9', teka: '#dcedc8', pilo: '#dcedc8', vrun: '#e0efc2' },
    medium: { ovra: '#40cd28', teka: '#40cd28', pilo: '#8bc34a', vrun: '#99e200' },
    dark: { ovra: '#01a630', teka: undefined, pilo: undefined, vrun: '#73aa00' },
  },
  warning,
  info: {
    light: { ovra: '#e1f5fe', teka: '#b3e5fc', pilo: '#e8eaf6', vrun: '#c6dfea' },
    medium: { ovra: '#24cbff', teka: '#00adef', pilo: '#7fabfc', vrun: '#1793c9' },
  },
  grey: { ...palette.grey, dark: { ...palette.grey.dark, vrun: '#666' } },
}

/**
 * Only vrun's "xl" differs, 24px in place of 22px; the inner spread keeps the other brands' sizes
 * at that level.
 */
export const fontSize: typeof sizes = { ...sizes, xl: { ...sizes.xl, vrun: '24px' } }

/** A level's font size in a brand, as a length text; a level outside the scale counts as "sm". */
export const getfontSize = (brand: BrandKey, level: string) =>
  (Object.hasOwn(fontSize, level) ? fontSize[level as keyof typeof fontSize] : fontSize.sm)[brand]

export const fontFamily = { ...currentFamily, teka: 'Hind, sans-serif' }

/**
 * Gives teka the shadows of pilo at the two lowest levels: at "xs" its opacity goes from 0.2 to
 * 0.3. The higher levels stay as they are.
 */
export const elevation: typeof shadows = {
  ...shadows,
  xxs: { ...shadows.xxs, teka: shadows.xxs.pilo },
  xs: { ...shadows.xs, teka: shadows.xs.pilo },
}

/**
 * Gives a condition another stamp colour for vrun and keeps its name and the other brands'
 * colours. The record is built anew from these two fields, so a further field would have to be
 * added here.
 */
const stamped = ({ name, backgroundColor }: typeof conditions.NEW, vrun: string) => ({
  name,
  backgroundColor: { ...backgroundColor, vrun },
})

/** The conditions in which products are sold. */
export const condition: typeof conditions = {
  ...conditions,
  NEW: stamped(conditions.NEW, '#D81966'),
  REWRAPPED: stamped(conditions.REWRAPPED, '#9867D3'),
  USED: stamped(conditions.USED, '#A00086'),
}
