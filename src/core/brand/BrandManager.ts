/*
 * Keeps the running brand's look, name and flags as static fields, which `init` fills in one go.
 * Code that reads them must run after `init`; before it they are undefined. Instances copy the
 * look of a chosen brand and don't touch the static fields, while plug-ins live in a registry of
 * their own.
 */
import { brandNames, type BrandKey } from './brands'
import { EmptyView } from './EmptyView'
import { brandLook, type BrandLook } from './looks'
import { findPlugin, hasPlugin, setPlugins, type BrandPlugin, type Plugin } from './plugins'

/** The running brand, set once at start-up. An instance gives another brand's look. */
export class BrandManager implements BrandLook {
  static readonly OVRA = 'ovra'
  static readonly TEKA = 'teka'
  static readonly PILO = 'pilo'
  static readonly VRUN = 'vrun'
  static brand: BrandKey
  static brandName: string
  static isOvra: boolean
  static isTeka: boolean
  static isPilo: boolean
  static isVrun: boolean
  static colors: BrandLook['colors']
  static texts: BrandLook['texts']
  static buttons: BrandLook['buttons']
  static font: BrandLook['font']

  readonly colors
  readonly texts
  readonly buttons
  readonly font

  /**
   * The default is evaluated at each construction, so it follows the latest `init`.
   */
  constructor(brand: string = BrandManager.brand) {
    const { colors, texts, buttons, font } = brandLook(brand)
    this.colors = colors
    this.texts = texts
    this.buttons = buttons
    this.font = font
  }

  static init(brand: string = 'ovra', options: { brandPlugins?: BrandPlugin[]; isIos?: boolean } = {}) {
    // The cast checks nothing: an unknown key leaves all four flags false and keeps the former
    // `brandName`.
    const key = brand as BrandKey
    const { font, ...look } = brandLook(key)
    Object.assign(BrandManager, look, {
      brand: key,
      brandName: brandNames[key] ?? BrandManager.brandName,
      isOvra: key === 'ovra',
      isTeka: key === 'teka',
      isPilo: key === 'pilo',
      isVrun: key === 'vrun',
      font: options.isIos ? { ...font, family: undefined } : font,
    })
    // Without an array, the plug-ins registered earlier stay.
    if (Array.isArray(options.brandPlugins)) setPlugins(options.brandPlugins)
  }

  static getPlugin(name: string, fallback: Plugin = EmptyView) {
    return findPlugin(name) ?? fallback
  }

  static hasPlugin(name: string) {
    return hasPlugin(name)
  }
}
