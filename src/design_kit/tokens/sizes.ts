import type { BrandKey } from '../../core/brand'
import { everyBrand, type ByBrand } from './byBrand'

export type Level = 'xxs' | 'xs' | 'sm' | 'md' | 'lg' | 'xl' | 'xxl'

export const fontSize: Record<Level, ByBrand> = {
  xxs: everyBrand('12px'),
  xs: everyBrand('14px'),
  sm: everyBrand('16px'),
  md: everyBrand('18px'),
  lg: everyBrand('20px'),
  xl: { ovra: '24px', teka: '22px', pilo: '24px', vrun: '22px' },
  xxl: { ovra: '30px', teka: '28px', pilo: '28px', vrun: '30px' },
}

export const spacing: Record<Level, ByBrand> = {
  xxs: everyBrand('5px'),
  xs: everyBrand('10px'),
  sm: everyBrand('15px'),
  md: everyBrand('20px'),
  lg: everyBrand('35px'),
  xl: everyBrand('45px'),
  xxl: everyBrand('65px'),
}

/** Shadows: offset-x, offset-y, blur, colour. */
export const elevation = {
  xxs: {
    ovra: '0 2px 6px rgba(0,0,0,0.2)',
    teka: '0 1px 5px rgba(0,0,0,0.1)',
    pilo: '0 2px 6px rgba(0,0,0,0.1)',
    vrun: '0 2px 6px rgba(0,0,0,0.1)',
  },
  xs: { ...everyBrand('0 1px 5px rgba(0,0,0,0.3)'), teka: '0 1px 5px rgba(0,0,0,0.2)' },
  sm: everyBrand('0 3px 12px rgba(0,0,0,0.4)'),
  md: everyBrand('0px 5px 18px rgba(0,0,0,0.5)'),
  lg: everyBrand('0px 8px 32px rgba(0,0,0,0.5)'),
}

/** What a scale holds at a level; a level outside the scale counts as "sm". */
export const atLevel = <Entry>(scale: Record<Level, Entry>, level: string | undefined) =>
  scale[level as Level] ?? scale.sm

/** A level's font size in a brand, as a length text. */
export const getfontSize = (brand: BrandKey, level: string) => atLevel(fontSize, level)[brand]

/** The number that a native style takes for a length text. */
export const px = (length: string) => parseFloat(length)
