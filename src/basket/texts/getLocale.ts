import merge from 'deepmerge'
import { BrandManager, type BrandKey } from '../../core/brand'
import { baseTexts } from './baseTexts'
import type { BasketTexts, BrandTexts } from './BasketTexts'
import { ovraTexts } from './brands/ovraTexts'
import { piloTexts } from './brands/piloTexts'
import { tekaTexts } from './brands/tekaTexts'
import { vrunTexts } from './brands/vrunTexts'

const brands: Record<BrandKey, BrandTexts> = {
  ovra: ovraTexts,
  teka: tekaTexts,
  pilo: piloTexts,
  vrun: vrunTexts,
}

/** The basket's texts and icons for one brand. */
export class LocaleService {
  private texts?: BasketTexts

  constructor(readonly brand?: string) {}

  getLocale(): BasketTexts {
    const own = Object.entries(brands).find(([key]) => key === this.brand)?.[1] ?? {}
    return (this.texts ??= merge<BasketTexts, BrandTexts>(baseTexts, own))
  }
}

let current: LocaleService | undefined

/** Selects the brand whose texts the basket uses from now on. */
export const initializeLocaleService = (brand?: string) => (current = new LocaleService(brand))

export const getLocaleService = () => current

/** The basket's texts: for the selected brand, or for the running one if none was selected yet. */
export const getLocale = () => (current ?? initializeLocaleService(BrandManager.brand)).getLocale()
